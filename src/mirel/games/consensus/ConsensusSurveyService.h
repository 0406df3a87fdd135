#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Consensus {

// Asks players what a later puzzle will ask about.
class ConsensusSurveyService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;
};

}
