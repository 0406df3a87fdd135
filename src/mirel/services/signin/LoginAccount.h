#pragma once
#include "mirel/services/signin/SocialLoginType.h"
#include "mirel/services/values/AccountSummary.h"
#include "wire/Account.h"

namespace Mirel::Account {

struct Player;

using LinkedNetworkConnections = Wire::LinkedNetworksModel;

// The account that the player has after signing in.
struct LoginAccount {
  static LoginAccount From(const Wire::PlayerOnConflictModel&);
  Player GetPlayerFromAccountSummary() const;

  bool MustReboot = false;  // it is another one than the device's, and replaces that
  Account::AccountSummary AccountSummary;
  LinkedNetworkConnections Links;
  std::string NameOfReplaced;  // opens the device's account again; empty if nothing does
};

// How an attempt to sign in ended.
struct SocialLoginResponse {
  SocialLoginStatus Status{};
  SocialLoginType Type{};
  std::optional<Account::LoginAccount> LoginAccount;  // after a success
};

std::string OrEmptyValue(const std::string& id);        // "[Empty]" in place of a blank id
std::string ToString(const LinkedNetworkConnections&);  // a line for each network

}
