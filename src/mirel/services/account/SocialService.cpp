#include "mirel/services/account/SocialService.h"

#include "pelto/plugins/AbsentPlugins.h"

namespace Mirel::Account {

Task<ServiceResponse<>> SocialService::InitPlayGamesAndApple() {
  PlayGamesHandler.Supported = GetPluginManager<PlayGamesManager>()->Supported();
  AppleSignInHandler.Supported = GetPluginManager<AppleSignInManager>()->Supported();
  HandlersKnown = true;
  return Ready(Success());
}

void SocialService::SetLinkedSocialNetworks(Wire::LinkedNetworksModel linked) {
  Linked = std::move(linked);
  FacebookHandler.Connected = !Linked.FacebookId.empty();
  PlayGamesHandler.Connected = !Linked.GooglePlayGamesId.empty();
  AppleSignInHandler.Connected = !Linked.AppleId.empty();
}

}
