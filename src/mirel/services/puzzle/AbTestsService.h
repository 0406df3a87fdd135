#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Puzzle {

// What only some players get to see.
class AbTestsService : public BaseService {
public:
  using BaseService::BaseService;

  bool ShouldShowCompletionPercentageModal() const;
};

}
