#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Consent {

// The system's own question whether a program may follow its user. This system has none.
class AttService : public BaseService {
public:
  using BaseService::BaseService;

  bool CanShowAttModal() const { return false; }
};

}
