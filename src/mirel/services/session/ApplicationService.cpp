#include "mirel/services/session/ApplicationService.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/account/SocialService.h"
#include "mirel/services/notifications/NotificationService.h"
#include "pelto/cache/FileCacheService.h"
#include "platform/device/DeviceFacts.h"

namespace Mirel {

ApplicationService::ApplicationService(const ServiceUtils& utils, IBaseApplicationServiceHandler& handler)
    : BaseApplicationService(utils, handler) {
  TimeSpan patience(0, 0, 16);
  Utils.HttpCaller->SetCustomTimeout(patience, patience);
}

std::expected<void, StoreError> ApplicationService::ForgetPlayer() {
  GetService<Account::SocialService>().LogoutFromSdks();
  DeviceFacts::ForgetId(Disk().Now());
  GetService<FileCacheService>().Clear();
  return ClearLocalData();
}

void ApplicationService::ClearAllData(bool reset) {
  if (auto forgotten = ForgetPlayer(); !forgotten) throw forgotten.error();
  if (reset) ResetApp();
}

void ApplicationService::SwitchAccount(const Account::SocialLoginResponse& login) {
  auto player = login.LoginAccount.value().GetPlayerFromAccountSummary();
  GetService<Account::SocialService>().LogoutFromSdksExcept(login.Type);
  if (auto cleared = ClearLocalData(); !cleared) throw cleared.error();
  GetService<Account::PlayerService>().ResolvePlayer(login.Type, player);
  ResetApp();
}

std::expected<void, StoreError> ApplicationService::ClearLocalData() {
  GetService<Notifications::NotificationService>().CancelAllNotifications();
  return Documents().ClearData();
}

}
