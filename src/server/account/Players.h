#pragma once
#include <optional>
#include <vector>

#include "platform/time/DateTime.h"
#include "server/store/Player.h"
#include "wire/Account.h"

namespace Server {

enum class Network { Facebook = 1, Apple, GooglePlayGames, GoogleSignIn };

// All accounts, and the tokens and networks that open them. Of a token only its digest is kept.
class Players {
public:
  static const char* const Tables;
  static const char* const ClosedTokens;   // what version 4 adds
  static const char* const SignedOut;      // what version 5 adds
  static const char* const SeveralNames;   // what version 6 changes
  static const char* const AllTokensKept;  // what version 9 drops
  static const char* const PlainNames;     // what version 10 changes: names as `PlainName` gives them
  static const char* const Folders;        // what version 13 adds

  explicit Players(Database& database) : database_(database) {}

  Player Create(DateTime now);
  void SetCreated(const Player&, DateTime utc);
  void Erase(const Player&);  // with everything that any store keeps about them
  std::vector<Player> All() const;
  std::optional<Player> WithToken(const Guid& token) const;
  std::optional<Player> WithLink(Network, std::string_view account) const;
  // Who has had an account of this name at any network: first the one who has it at `network`, then `caller`.
  std::vector<Player> WithName(std::string_view account, Network network, const Player& caller) const;
  bool HasClosed(const Guid& token) const;  // it has opened an account here and doesn't any more

  // It opens the account for as long as that exists. A game whose token doesn't any more erases all that it has.
  Guid GiveToken(const Player&);
  void NoteLogin(const Player&, DateTime now);
  // The account with which somebody plays in the folder of this name.
  void NoteFolder(const Player&, std::string_view name);
  std::optional<Player> InFolder(std::string_view name) const;
  Wire::PlayerRegisterModel Describe(const Player&, const Guid& token) const;

  // The player is then signed in there with this account only. Accounts used before still open the game, too.
  void Link(const Player&, Network, std::string_view account);
  void SignOut(const Player&, Network);
  Wire::LinkedNetworksModel Links(const Player&) const;  // where the player is signed in
  std::string LastName(const Player&) const;             // opens the account; empty if it has none

private:
  std::optional<Player> PlayerWithId(const std::optional<Guid>&) const;

  Database& database_;
};

}
