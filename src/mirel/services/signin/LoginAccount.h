#pragma once
#include "mirel/services/signin/SocialLoginType.h"
#include "mirel/services/values/AccountSummary.h"
#include "wire/Account.h"

namespace Mirel::Account {

struct Player;

using LinkedNetworkConnections = Wire::LinkedNetworksModel;

struct LoginAccount {
  static LoginAccount From(const Wire::PlayerOnConflictModel&);
  Player GetPlayerFromAccountSummary() const;

  bool MustReboot = false;  // true if this isn't the device's account and has to replace it
  Account::AccountSummary AccountSummary;
  LinkedNetworkConnections Links;
  std::string NameOfReplaced;  // the name that opens the replaced account again, or empty if there is none
};

struct SocialLoginResponse {
  SocialLoginStatus Status{};
  SocialLoginType Type{};
  std::optional<Account::LoginAccount> LoginAccount;  // set if the login succeeded
};

std::string OrEmptyValue(const std::string& id);        // returns "[Empty]" for a blank id
std::string ToString(const LinkedNetworkConnections&);  // one line for each network

}
