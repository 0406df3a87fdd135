#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Consent {

// The two values with "Shown" mean that this call has asked the player.
enum class AttResult { Unknown, Unsupported, Restricted, Denied, Authorized, ShownAuthorized, ShownDenied };

// Asks the system whether a program may track its user. This system has no such question.
class AttService : public BaseService {
public:
  using BaseService::BaseService;

  bool CanShowAttModal() const { return false; }
  Task<AttResult> ShowAttModalIfNecessary() { return Ready(AttResult::Unsupported); }
};

}
