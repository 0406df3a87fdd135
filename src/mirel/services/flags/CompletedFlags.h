#pragma once
#include <deque>
#include <set>

#include "mirel/services/Mirel.h"
#include "mirel/services/values/FlagType.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Tutorial {

// What the player has been shown already. The server keeps the flags, so they follow the player to another device.
class CompletedFlags : public BaseService {
public:
  using BaseService::BaseService;

  bool CheckFlagCompleted(FlagType) const;
  bool CheckFlagNotCompleted(FlagType flag) const { return !CheckFlagCompleted(flag); }
  // It counts at once, and is sent until the server has it. Completing a flag again changes nothing.
  void CompleteFlag(FlagType);

private:
  Task<> SendFlags();

  std::set<FlagType> completedInThisRun_;
  std::deque<FlagType> unsent_;
  Task<> sending_ = Ready();
};

}
