#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Consent {

// Has the system ask whether the game may follow the player, and reports the answer.
class IdfaService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> ShowIfNecessary();  // succeeds whatever the answer
};

}
