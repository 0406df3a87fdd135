#include "mirel/services/session/ApplicationService.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/account/SocialService.h"
#include "mirel/services/notifications/NotificationService.h"

namespace Mirel {

ApplicationService::ApplicationService(const ServiceUtils& utils, IBaseApplicationServiceHandler& handler)
    : BaseApplicationService(utils, handler) {
  TimeSpan patience(0, 0, 16);
  Utils.HttpCaller->SetCustomTimeout(patience, patience);
}

void ApplicationService::ClearAllData(bool reset) {
  GetService<Account::SocialService>().LogoutFromSdks();
  ClearLocalData();
  if (reset) ResetApp();
}

void ApplicationService::SwitchAccount(const Account::SocialLoginResponse& login) {
  auto player = login.LoginAccount.value().GetPlayerFromAccountSummary();
  GetService<Account::SocialService>().LogoutFromSdksExcept(login.Type);
  ClearLocalData();
  GetService<Account::PlayerService>().ResolvePlayer(login.Type, player);
  ResetApp();
}

void ApplicationService::ClearLocalData() {
  GetService<Notifications::NotificationService>().CancelAllNotifications();
  if (auto cleared = Documents().ClearData(); !cleared) throw cleared.error();
}

}
