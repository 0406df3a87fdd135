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

  // Signs the player out and deletes all that this device has of them. If the disk refuses, a part of it is left.
  std::expected<void, StoreError> ForgetPlayer();
  std::string DocumentsFolder() const { return Documents().RootPath.string(); }
  // Like ForgetPlayer, but raises an error if the disk refuses. With `reset` the game then starts again, as new.
  void ClearAllData(bool reset);
  // Starts the game again with the account that a sign-in has found. That network alone stays signed in. If the disk
  // refuses, the player stays.
  [[nodiscard]] std::expected<void, StoreError> SwitchAccount(const Account::SocialLoginResponse&);

private:
  std::expected<void, StoreError> ClearLocalData();
};

}
