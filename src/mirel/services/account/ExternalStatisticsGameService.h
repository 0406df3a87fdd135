#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Account {

// The same for how often he has won.
class ExternalStatisticsGameService : public BaseService {
public:
  using BaseService::BaseService;
};

}
