#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Consent {

// "Shown" means that the player was asked in this very call.
enum class AttResult { Unknown, Unsupported, Restricted, Denied, Authorized, ShownAuthorized, ShownDenied };

// The system's own question whether a program may follow its user. This system has none.
class AttService : public BaseService {
public:
  using BaseService::BaseService;

  bool CanShowAttModal() const { return false; }
  Task<AttResult> ShowAttModalIfNecessary() { return Ready(AttResult::Unsupported); }
};

}
