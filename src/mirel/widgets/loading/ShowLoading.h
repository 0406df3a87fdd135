#pragma once
#include "mirel/widgets/alerts/AlertManagerUtil.h"
#include "pelto/loading/LoadingManager.h"

namespace Mirel::Loading {

Task<LoadingManager::Key> Cover(Ref<IApplication>);  // returns when the overlay blocks presses
Task<bool> AskToRetry(Ref<IApplication>, ServiceResponse<>, bool canCancel);
Failure FailureOf(std::exception_ptr);  // also writes the error to the log

template <class Call>
using ResponseTask = std::decay_t<std::invoke_result_t<Call&>>;

// If the call throws an exception, the response is a failure.
template <class Call>
ResponseTask<Call> Attempt(Call call) {
  try {
    co_return co_await call();
  } catch (...) { co_return FailureOf(std::current_exception()); }
}

// The player can try again after a failure. It is returned only if the player can cancel and does so.
template <class Call>
ResponseTask<Call> ShowLoading(Ref<IApplication> application, Call call, bool canCancel = false) {
  while (true) {
    auto loading = co_await Cover(application);
    auto response = co_await Attempt(std::ref(call));
    loading->Hide();
    if (response.Ok() || !co_await AskToRetry(application, response, canCancel)) co_return response;
  }
}

// The player can't cancel the call. When this function returns, the call has succeeded.
template <class Call>
Task<> LoadUntilDone(Ref<IApplication> application, Call call) {
  (void)co_await ShowLoading(application, std::move(call));
}

}
