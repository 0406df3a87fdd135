#pragma once
#include <deque>
#include <set>

#include "mirel/services/Mirel.h"
#include "mirel/services/values/FlagType.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Tutorial {

// The server stores the flags, so they also count on another device.
class CompletedFlags : public BaseService {
public:
  using BaseService::BaseService;

  bool CheckFlagCompleted(FlagType) const;
  bool CheckFlagNotCompleted(FlagType flag) const { return !CheckFlagCompleted(flag); }
  // The flag is set at once, and is sent again until the server has it. Completing a flag twice changes nothing.
  void CompleteFlag(FlagType);

private:
  Task<> SendFlags();

  std::set<FlagType> completedInThisRun_;
  std::deque<FlagType> unsent_;
  Task<> sending_ = Ready();
};

}
