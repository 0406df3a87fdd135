#include "mirel/app/Application.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/session/ApplicationService.h"
#include "mirel/widgets/alerts/AlertManagerUtil.h"
#include "pelto/settings/Sections.h"
#include "platform/log/Log.h"

namespace Mirel {

void Application::OnNeedToUpdateApp() {
  Alerts::ShowForceUpdate(*this, [this] {
    OpenUrl(PeltoSettings->StoreUrl);
    ResetApp();
  });
}

void Application::NothingOpens(const std::string& url) { Alerts::OfferToCopy(*this, url); }

void Application::AppInMaintenance() {
  Alerts::ShowUnderMaintenance(*this, [this] { ResetApp(); });
}

// The server doesn't know the account any more, so the game starts again with a new player.
void Application::InvalidPlayer() {
  auto& players = GetService<Account::PlayerService>();
  if (players.HasPlayer()) Log::Info("Player invalido ID:'{}'", players.Player().Id.ToString());
  GetService<ApplicationService>().ClearAllData(true);
}

}
