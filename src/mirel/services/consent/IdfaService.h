#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Consent {

// Asks whether other programs may know of this one. Here none can.
class IdfaService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> ShowIfNecessary() { return Ready(Success()); }
};

}
