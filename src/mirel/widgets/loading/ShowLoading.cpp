/*
 * Supplies the steps that the header's retry loop joins: cover the screen, turn an exception into
 * a failure, and ask whether to call again. Cover hands back the key that the loop needs to hide
 * the overlay.
 */
#include "mirel/widgets/loading/ShowLoading.h"

#include "platform/log/Log.h"

namespace Mirel::Loading {

Task<LoadingManager::Key> Cover(Ref<IApplication> application) {
  Completion<> shown;
  auto key = application->GetManager<LoadingManager>().Show([shown](auto&) mutable { shown.Complete(); });
  co_await shown.Wait();
  co_return key;
}

Failure FailureOf(std::exception_ptr error) {
  Log::Exception(error, "A call under the loading overlay failed");
  return Failure(PeltoSupportCode::Unknown);
}

Task<bool> AskToRetry(Ref<IApplication> application, ServiceResponse<> response, bool canCancel) {
  Completion<bool> answer;
  auto give = [answer](bool again) { return [=]() mutable { answer.Complete(again); }; };
  // Without cancel the answer can only be true, so ShowLoading repeats until the call succeeds.
  if (canCancel)
    Alerts::ShowCancelableError(*application, response, give(true), give(false));
  else
    Alerts::ShowNotCancelableError(*application, response, give(true));
  return answer.Wait();
}

}
