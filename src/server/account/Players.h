#pragma once
#include <optional>
#include <vector>

#include "platform/time/DateTime.h"
#include "server/store/Player.h"
#include "wire/Account.h"

namespace Server {

enum class Network { Facebook = 1, Apple, GooglePlayGames, GoogleSignIn };

// A token itself isn't stored, only its digest.
class Players {
public:
  static const char* const Tables;
  static const char* const ClosedTokens;   // what version 4 adds
  static const char* const SignedOut;      // what version 5 adds
  static const char* const SeveralNames;   // what version 6 changes
  static const char* const AllTokensKept;  // what version 9 drops
  static const char* const PlainNames;     // what version 10 changes: all names get the form of `PlainName`
  static const char* const Folders;        // what version 13 adds
  static const char* const OfferedLinks;   // what version 14 adds
  // What version 15 changes: all names get the form of `PlayerName`, and `typed` is only for showing them. If several
  // players now have the same name, one who has played and has no window keeps it, and the others get a number.
  static const char* const OneNameOneGame;

  explicit Players(Database& database) : database_(database) {}

  Player Create(DateTime now);
  void SetCreated(const Player&, DateTime utc);
  void Erase(const Player&);  // also deletes what all stores have about the player
  std::vector<Player> All() const;
  std::optional<Player> WithToken(const Guid& token) const;
  std::optional<Player> WithName(std::string_view typed) const;  // who has or had this name at any network
  bool HasClosed(const Guid& token) const;  // true if the token has opened an account here that is gone

  // The token opens the account until that is erased. Then the game deletes all its data of the player.
  Guid GiveToken(const Player&);
  void NoteLogin(const Player&, DateTime now);
  // Stores with which account somebody plays in the player's folder of this name. The name then opens this account at a
  // sign-in too, unless it opens another already.
  void NoteFolder(const Player&, std::string_view name);
  std::optional<Player> InFolder(std::string_view name) const;
  Wire::PlayerRegisterModel Describe(const Player&, const Guid& token) const;

  // Replaces the name with which the player was signed in. The earlier one still opens the player's game too.
  void Link(const Player&, Network, std::string_view typed);
  // Does the same for the token's player, but only when somebody logs in with the token.
  void LinkAtLogin(const Guid& token, Network, std::string_view typed);
  void LinkWhatWasOffered(const Player&, const Guid& token);
  void SignOut(const Player&, Network);
  Wire::LinkedNetworksModel Links(const Player&) const;  // the networks to which the player is signed in
  std::string LastName(const Player&) const;             // the name that opens the account, or empty if there is none

private:
  std::optional<Player> PlayerWithId(const std::optional<Guid>&) const;

  Database& database_;
};

}
