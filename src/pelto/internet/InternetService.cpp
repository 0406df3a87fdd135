/*
 * Checks the server in an endless loop, where each check sets the state and the state then decides
 * the delay before the next check.
 */
#include "pelto/internet/InternetService.h"

#include "platform/frame/Wait.h"

namespace Pelto {

namespace {

constexpr int InitialRetryDelay = 10, RetryStep = 2, MaxRetryDelay = 32;  // seconds

// 0 and 10 mean that no failure came before, so the series starts anew: 1, 2, 4, 8, 16, 32, and
// then 32 again and again.
int DelayAfterFailure(int before) {
  return before == 0 || before == InitialRetryDelay ? 1 : std::min(before * RetryStep, MaxRetryDelay);
}

}

Task<ServiceResponse<InternetState>> InternetService::CheckInternet() {
  auto answer = co_await Http().Get204(Settings().BaseUrl + "/generate_204", DovraSupportCode::NoContent204);
  state_ = answer.Data.value_or(false) ? InternetState::Ok : InternetState::NotOk;
  co_return Success(state_, answer);
}

void InternetService::StartChecking() {
  TakeDown();
  checking_ = KeepChecking();
}

void InternetService::TakeDown() {
  if (checking_) checking_->Stop();
}

Task<> InternetService::KeepChecking() {
  for (int delay = 0;; delay = HasInternet() ? InitialRetryDelay : DelayAfterFailure(delay)) {
    co_await RealSeconds(delay);
    (void)co_await CheckInternet();  // the result is kept in the state
  }
}

}
