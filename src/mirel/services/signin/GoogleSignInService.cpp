/*
 * Opens a web sign-in for each call and returns the code that the network hands over. `request_`
 * watches an object owned by the running call, so a second call in the meantime gets an `Error`
 * response instead of another form.
 */
#include "mirel/services/signin/GoogleSignInService.h"

#include "platform/device/SignInNetwork.h"
#include "platform/log/Log.h"

namespace Mirel::Account {

namespace {

StandIn SignIn("web-sign-in");

GoogleSignInResponse Error(std::string message) {
  Log::Error("{}", message);
  return {.Result = GoogleSignInState::Error, .ErrorMessage = std::move(message)};
}

}

Task<GoogleSignInResponse> GoogleSignInService::GetSignInToken() {
  if (!request_.expired()) co_return Error("Operação de Log In já está em andamento.");
  // Lives in the coroutine, so `request_` expires however the call ends and no flag has to be
  // reset.
  auto request = std::make_shared<bool>();
  request_ = request;

  auto network = std::make_shared<SignInNetwork>("gsi", SignIn);
  auto result = co_await network->SignIn();
  if (result == SignInNetwork::Result::Failed) co_return Error("The web account's network has failed.");
  if (result == SignInNetwork::Result::Cancelled) co_return GoogleSignInResponse{GoogleSignInState::Canceled};

  // The code is read before signing out. Signing out makes the next call ask the player again.
  auto token = network->Code();
  network->SignOut();
  co_return GoogleSignInResponse{GoogleSignInState::Success, token};
}

}
