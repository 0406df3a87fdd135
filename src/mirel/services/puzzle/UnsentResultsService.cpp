/*
 * Keeps a stored queue of puzzle results and sends them in order. The queue is loaded at first
 * use, through Unsent.
 */
#include "mirel/services/puzzle/UnsentResultsService.h"

#include "pelto/database/SaveLater.h"
#include "platform/log/Log.h"

namespace Mirel::Puzzle {

void UnsentResultsService::Keep(UnsentResult result) {
  auto& results = Unsent().Results;
  std::erase_if(results, [&](auto& earlier) { return earlier.Puzzle == result.Puzzle; });
  results.push_back(std::move(result));
  SaveLater(Utils.Database, unsent_);
}

void UnsentResultsService::Forget(const Guid& puzzle) {
  if (std::erase_if(Unsent().Results, [&](auto& result) { return result.Puzzle == puzzle; }))
    SaveLater(Utils.Database, unsent_);
}

Task<> UnsentResultsService::Send() {
  // Loops over a copy, because Forget erases from the list and other code may change it during the
  // wait.
  for (auto result : std::vector(Unsent().Results)) {
    auto answer = co_await Api().Post(UriCode{result.Call, result.SupportCode}, result.Request());
    // Without a connection the rest would fail too, so everything left stays stored.
    if (answer.SupportCode.IsNetworkError) co_return;
    bool isRefused = answer.Status() == ApiResponseStatus::InputError;
    if (isRefused) Log::Error("The server refuses the result of a puzzle: {}", answer.Msg());
    if (answer.Ok()) sent_.insert(result.Puzzle);
    // A refused result is dropped, or it would be sent in vain each time. Other errors leave it
    // stored.
    if (answer.Ok() || isRefused) Forget(result.Puzzle);
  }
}

UnsentResults& UnsentResultsService::Unsent() {
  if (!unsent_) unsent_ = FirstOrNewLater<UnsentResults>(Utils.Database);
  return *unsent_;
}

}
