#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Analytics {

// What a player who brings something in is reported as.
class ConversionSchemaService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> Fetch() { return Ready(Success()); }
  void OnAdRevenueReceived(double /*dollars*/) {}
};

}
