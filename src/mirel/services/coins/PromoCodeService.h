#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Coins {

// Codes that are worth something.
class PromoCodeService : public BaseService {
public:
  using BaseService::BaseService;
};

}
