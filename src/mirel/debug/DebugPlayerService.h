#pragma once
#include "mirel/services/coins/Payments.h"
#include "mirel/services/signin/SocialLoginType.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Debug {

// Changes the player's account in ways that no player may.
class DebugPlayerService : public BaseService {
public:
  using BaseService::BaseService;

  // A grant that is repeated after a failure counts once. The game learns of it at its next login.
  Task<ServiceResponse<>> GrantCoins(int coins);
  Task<ServiceResponse<>> GrantXp(int xp);

  Task<ServiceResponse<>> SetAbGroup(std::string testId, int group);  // 0 is none, 1 to 3 are A to C
  Task<ServiceResponse<>> ForceMissionToCollect(Guid mission);        // and fetches the missions again
  Task<ServiceResponse<>> Unlink(Account::SocialLoginType);           // one or all, also where a player can't

private:
  Task<ServiceResponse<>> Grant(UriCode, int amount);
  Task<ServiceResponse<>> UnlinkAll();

  Coins::Payments payments_;
};

}
