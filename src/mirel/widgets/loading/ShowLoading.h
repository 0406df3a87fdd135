#pragma once
#include "mirel/widgets/alerts/AlertManagerUtil.h"
#include "pelto/loading/LoadingManager.h"

namespace Mirel::Loading {

Task<LoadingManager::Key> Cover(Ref<IApplication>);  // returns when the overlay blocks presses
// Returns true if the player wants to try again.
Task<bool> AskToRetry(Ref<IApplication>, ServiceResponse<>, bool canCancel);
Failure FailureOf(std::exception_ptr);  // also writes the error to the log

template <class Call>
using ResponseTask = std::decay_t<std::invoke_result_t<Call&>>;

// Makes a call. If it throws an exception, the response is a failure.
template <class Call>
ResponseTask<Call> Attempt(Call call) {
  try {
    co_return co_await call();
  } catch (...) { co_return FailureOf(std::current_exception()); }
}

// Makes a call with the loading overlay. If it fails, the player can try again. It returns a failure only if the player
// can cancel and does so.
//
//   auto puzzle = co_await ShowLoading(Application, [&] { return puzzles.GetDaily(day); });
template <class Call>
ResponseTask<Call> ShowLoading(Ref<IApplication> application, Call call, bool canCancel = false) {
  while (true) {
    auto loading = co_await Cover(application);
    auto response = co_await Attempt(std::ref(call));
    loading->Hide();
    if (response.Ok() || !co_await AskToRetry(application, response, canCancel)) co_return response;
  }
}

// Like the function above, for a call whose data aren't needed and which the player can't cancel. When it returns, the
// call has succeeded.
template <class Call>
Task<> LoadUntilDone(Ref<IApplication> application, Call call) {
  (void)co_await ShowLoading(application, std::move(call));
}

}
