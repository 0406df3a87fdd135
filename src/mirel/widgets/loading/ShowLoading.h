#pragma once
#include "mirel/widgets/alerts/AlertManagerUtil.h"
#include "pelto/loading/LoadingManager.h"

namespace Mirel::Loading {

Task<LoadingManager::Key> Cover(Ref<IApplication>);                           // done when it is shown
Task<bool> AskToRetry(Ref<IApplication>, ServiceResponse<>, bool canCancel);  // true if he wants to try again
Failure FailureOf(std::exception_ptr);                                        // logs it

template <class Call>
using ResponseTask = std::decay_t<std::invoke_result_t<Call&>>;

// A call that raises an error has failed like any other.
template <class Call>
ResponseTask<Call> Attempt(Call call) {
  try {
    co_return co_await call();
  } catch (...) { co_return FailureOf(std::current_exception()); }
}

// Makes a call while the player waits for it, again and again until it succeeds. Only where he can cancel does it give
// a failure.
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

// The same for a call that the player can't cancel and whose data nobody needs: when this ends, it has succeeded.
template <class Call>
Task<> LoadUntilDone(Ref<IApplication> application, Call call) {
  (void)co_await ShowLoading(application, std::move(call));
}

}
