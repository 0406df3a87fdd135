#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Puzzle {

// Says which trial features this player gets to see.
class AbTestsService : public BaseService {
public:
  using BaseService::BaseService;

  bool ShouldShowCompletionPercentageModal() const;
};

}
