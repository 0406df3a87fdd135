/*
 * Signs the player out, clears the device's data or moves to another account, and restarts the
 * game where that is needed. ForgetPlayer and SwitchAccount return storage errors, while
 * ClearAllData turns them into an exception. SwitchAccount changes the stored documents first and
 * touches the sign-ins, notifications and player after that has worked.
 */
#include "mirel/services/session/ApplicationService.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/account/SocialService.h"
#include "mirel/services/notifications/NotificationService.h"
#include "pelto/cache/FileCacheService.h"
#include "pelto/database/ChangePlayer.h"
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
  // The returned error comes from this last step alone. By then the player is signed out and the
  // file cache was cleared, so a failure doesn't undo the sign-out.
  return ClearLocalData();
}

void ApplicationService::ClearAllData(bool reset) {
  // After a throw the game isn't restarted, even with `reset`.
  if (auto forgotten = ForgetPlayer(); !forgotten) throw forgotten.error();
  if (reset) ResetApp();
}

// The unfinished puzzles of both accounts stay on this device, for when their player returns.
std::expected<void, StoreError> ApplicationService::SwitchAccount(const Account::SocialLoginResponse& login) {
  auto player = login.LoginAccount.value().GetPlayerFromAccountSummary();
  auto& players = GetService<Account::PlayerService>();
  // This step can fail, so it comes first: on an error the method returns with the sign-ins, the
  // notifications and the present player unchanged.
  if (auto changed = Pelto::ChangePlayer(Documents(), players.Player().Id, player.Id); !changed) return changed;

  // The network of this login is left out, because the new account needs its sign-in.
  GetService<Account::SocialService>().LogoutFromSdksExcept(login.Type);
  GetService<Notifications::NotificationService>().CancelAllNotifications();
  players.ResolvePlayer(login.Type, player);
  ResetApp();
  return {};
}

std::expected<void, StoreError> ApplicationService::ClearLocalData() {
  // This comes before the deletion, so the notifications are cancelled even if a file then can't
  // be deleted.
  GetService<Notifications::NotificationService>().CancelAllNotifications();
  return Documents().ClearData();
}

}
