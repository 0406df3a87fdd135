#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Missions {

// The badges that the player has earned.
class BadgesService : public BaseService {
public:
  using BaseService::BaseService;
};

}
