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
  std::string IdentityToken;  // for the server; must never be logged
  std::string AppleId;
};

struct AppleSignInResponse {
  AppleSignInResult Result{};
  AppleSignInUser User;  // set if the sign-in succeeded
};

// Signs in with the account of the device's maker. Its stand-in is "device-sign-in".
class AppleSignInManager : public Object, public IPluginManager {
public:
  AppleSignInManager();

  bool Supported() const override { return supported_; }
  bool AppleSignInConnected() const;

  // These throw if the device doesn't support this sign-in.
  Task<bool> Initialize(std::string userAppleId);  // returns whether that user is still signed in
  Task<AppleSignInResponse> Login();
  void Logout();

private:
  SignInNetwork& Network() const;

  std::shared_ptr<SignInNetwork> network_;
  bool supported_;
};

}
