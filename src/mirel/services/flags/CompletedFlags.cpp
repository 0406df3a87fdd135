/*
 * Answers whether a flag is complete from two sources, this run's set and the server's
 * configuration, and sends new flags to the server. CompleteFlag queues a flag, and a single
 * SendFlags task works through the queue in order.
 */
#include "mirel/services/flags/CompletedFlags.h"

#include <algorithm>

#include "mirel/services/config/ConfigService.h"
#include "platform/frame/Wait.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Tutorial {

static constexpr double SecondsUntilNextTry = 15;

bool CompletedFlags::CheckFlagCompleted(FlagType flag) const {
  if (completedInThisRun_.contains(flag)) return true;
  const auto& onServer = GetService<Config::ConfigService>().Config().OnboardingStatus.Completed;
  return onServer && std::ranges::count(*onServer, int(flag));
}

void CompletedFlags::CompleteFlag(FlagType flag) {
  if (CheckFlagCompleted(flag)) return;
  completedInThisRun_.insert(flag);
  unsent_.push_back(flag);
  // A running task also picks up flags added meanwhile; a second one would send the front flag
  // twice.
  if (sending_.Done()) sending_ = SendFlags();
}

Task<> CompletedFlags::SendFlags() {
  while (!unsent_.empty()) {
    auto answer =
        co_await Api().Post(Wire::MirelApiEndpoint.TutorialComplete, {{"onboardingValue", int(unsent_.front())}});
    // A flag leaves the queue only after a success; a failed one stays at the front and holds up
    // the rest.
    if (answer.Ok())
      unsent_.pop_front();
    else
      co_await RealSeconds(SecondsUntilNextTry);
  }
}

}
