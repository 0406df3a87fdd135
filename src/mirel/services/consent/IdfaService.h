#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Consent {

// Has the system ask whether the game may track the player, and reports the answer to analytics.
class IdfaService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> ShowIfNecessary();  // succeeds whatever the player answers
};

}
