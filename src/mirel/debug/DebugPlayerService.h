#pragma once
#include "mirel/services/coins/Payments.h"
#include "mirel/services/signin/SocialLoginType.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Debug {

class DebugPlayerService : public BaseService {
public:
  using BaseService::BaseService;

  // If a failed call is repeated, it counts only once. The game gets the new values at its next login.
  Task<ServiceResponse<>> GrantCoins(int coins);
  Task<ServiceResponse<>> GrantXp(int xp);

  Task<ServiceResponse<>> SetAbGroup(std::string testId, int group);  // 0 is none, 1 to 3 are A to C
  Task<ServiceResponse<>> ForceMissionToCollect(Guid mission);        // also fetches the missions again
  Task<ServiceResponse<>> Unlink(Account::SocialLoginType);  // works even if the player can't unlink this network

private:
  Task<ServiceResponse<>> Grant(UriCode, int amount);
  Task<ServiceResponse<>> UnlinkAll();

  Coins::Payments payments_;
};

}
