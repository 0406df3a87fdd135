/*
 * Signs the player in with the account of the device's maker and translates the network's results
 * into responses. Actions go through Network(), which throws on a device without such an account.
 */
#include "pelto/plugins/AppleSignInManager.h"

#include "platform/device/SignInNetwork.h"

namespace Pelto {

namespace {

StandIn SignIn("device-sign-in");

}

AppleSignInManager::AppleSignInManager()
    : network_(std::make_shared<SignInNetwork>("apple", SignIn)), supported_(SignInDevice::HasMakersAccount()) {}

// Uses the member directly, so that it can be asked on any device without an exception.
bool AppleSignInManager::AppleSignInConnected() const { return network_->IsSignedIn(); }

Task<bool> AppleSignInManager::Initialize(std::string userAppleId) {
  // Signs in silently only if the given id is the one the network knows. For another player the
  // state stays as it was, and that is what is returned.
  if (userAppleId == Network().UserId()) co_await Network().SignInSilently();
  co_return AppleSignInConnected();
}

Task<AppleSignInResponse> AppleSignInManager::Login() {
  auto result = co_await Network().SignIn();
  if (result == SignInNetwork::Result::Cancelled) co_return AppleSignInResponse{AppleSignInResult::Canceled};
  if (result == SignInNetwork::Result::Failed) co_return AppleSignInResponse{AppleSignInResult::Failed};
  co_return AppleSignInResponse{AppleSignInResult::Success, {network_->Code(), network_->UserId()}};
}

void AppleSignInManager::Logout() { Network().SignOut(); }

SignInNetwork& AppleSignInManager::Network() const {
  if (!supported_) throw std::logic_error("This device has no account of its maker.");
  return *network_;
}

}
