#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BaseApplicationService.h"
#include "pelto/database/StoreError.h"

namespace Mirel {

namespace Account {
struct SocialLoginResponse;
}

class ApplicationService : public BaseApplicationService {
public:
  ApplicationService(const ServiceUtils&, IBaseApplicationServiceHandler&);

  // Signs the player out and deletes the player's data on this device. If a file can't be deleted, some data are left.
  std::expected<void, StoreError> ForgetPlayer();
  std::string DocumentsFolder() const { return Documents().RootPath.string(); }
  // Throws if a file can't be deleted. With `reset` the game then starts again, with a new player.
  void ClearAllData(bool reset);
  // Starts the game again with this account. If it can't be stored, the present player stays.
  [[nodiscard]] std::expected<void, StoreError> SwitchAccount(const Account::SocialLoginResponse&);

private:
  std::expected<void, StoreError> ClearLocalData();
};

}
