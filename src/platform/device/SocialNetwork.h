#pragma once
#include <vector>

#include "platform/device/SignInNetwork.h"

namespace Platform {

// Stands in for a social network: a sign-in, with a profile behind it.
//
//   stand-in          fail                       refuse
//   social-start      nobody is signed in        nobody is signed in
//   social-sign-in    error                      cancelled
//   social-token      there is no token          there is no token
//   social-profile    error                      a profile without an id
class SocialNetwork : public Object {
public:
  struct Purchase {
    std::string ProductName, Currency;
    double Amount = 0;
  };

  SocialNetwork();

  Task<> Initialize(std::string nonce);
  bool IsInitialized() const { return isInitialized_; }

  Task<SignInNetwork::Result> LogIn(std::vector<std::string> permissions);
  void LogOut() { account_->SignOut(); }
  bool IsLoggedIn() const { return account_->IsSignedIn(); }
  const std::string& UserId() const { return account_->UserId(); }

  std::string AccessToken() const;  // empty if there is none; must never be logged
  Task<> RefreshAccessToken();
  Task<std::optional<std::string>> Get(std::string query);  // returns JSON, or nothing after an error

  std::string Nonce;                     // identifies the game to the network
  std::vector<std::string> Permissions;  // the permissions that the last sign-in asked for
  std::vector<Purchase> Purchases;

private:
  std::shared_ptr<SignInNetwork> account_;
  bool isInitialized_ = false;
};

}
