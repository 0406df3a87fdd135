#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BaseApplicationService.h"

namespace Mirel {

namespace Account {
struct SocialLoginResponse;
}

class ApplicationService : public BaseApplicationService {
public:
  ApplicationService(const ServiceUtils&, IBaseApplicationServiceHandler&);

  // Signs the player out and forgets them on this device. With a reset the game starts again, as on the first day.
  void ClearAllData(bool reset);
  // Starts the game again with the account that a sign-in has found. That network alone stays signed in.
  void SwitchAccount(const Account::SocialLoginResponse&);

private:
  void ClearLocalData();
};

}
