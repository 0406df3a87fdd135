#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Account {

// Suggests to sign in, so that nothing gets lost.
class SaveProgressIncentiveService : public BaseService {
public:
  using BaseService::BaseService;

  void OnStreakUpdate() {}  // the player has just seen his streak change
};

}
