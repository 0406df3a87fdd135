#pragma once
#include <string>

#include "pelto/service/PluginManagers.h"
#include "platform/task/Task.h"

namespace Platform {
class SignInNetwork;
}

namespace Pelto {

enum class AppleSignInResult { Unknown, Unsupported, Success, Canceled, Failed };

struct AppleSignInUser {
  std::string IdentityToken;  // for the server: never to be logged
  std::string AppleId;
};

struct AppleSignInResponse {
  AppleSignInResult Result{};
  AppleSignInUser User;  // after a success
};

// Signs in with the account of the device's maker. Its stand-in is "device-sign-in".
class AppleSignInManager : public Object, public IPluginManager {
public:
  AppleSignInManager();

  bool Supported() const override { return supported_; }
  bool AppleSignInConnected() const;

  // These raise an error where it isn't supported.
  Task<bool> Initialize(std::string userAppleId);  // answers whether that user is still signed in
  Task<AppleSignInResponse> Login();
  void Logout();

private:
  SignInNetwork& Network() const;

  std::shared_ptr<SignInNetwork> network_;
  bool supported_;
};

}
