/*
 * Lets a guest redeem the profile code of another player, the host. The first redemption is
 * stored, pays the host and makes the two follow each other once the guest has a profile. If the
 * profile comes later, saving it calls BefriendHost to make up for the missed step.
 */
#include "server/social/Invites.h"

#include "server/Deeds.h"
#include "server/api/Registry.h"
#include "server/coins/Wallet.h"
#include "server/config/Config.h"
#include "server/social/Directory.h"
#include "server/social/Follows.h"
#include "server/social/Profile.h"
#include "server/store/Database.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

// The guest is the primary key, which allows one invitation per guest. If the host's profile is
// deleted, the row stays without a host, so the guest still can't redeem another.
constexpr auto Tables = R"(
  CREATE TABLE IF NOT EXISTS invites (
    guest TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE,
    host TEXT REFERENCES profiles ON DELETE SET NULL,
    redeemed TEXT);)";

struct Invitation {
  std::string Code;
};
BOOST_DESCRIBE_STRUCT(Invitation, (), (Code))

std::optional<Wire::AppInviteModel> RedeemedBy(const Player& guest) {
  return guest.Database.FirstRow<Wire::AppInviteModel>(
      "SELECT code, host, guest, redeemed, redeemed FROM invites JOIN profiles ON player = host WHERE guest = ?",
      guest.Id);
}

// Returns nothing if nobody has the code, or if the player who invited the guest before was erased.
Reply<std::optional<Wire::AppInviteModel>> RedeemInvite(const Call& call, const Player& guest,
                                                        const Invitation& invitation) {
  // A repeated call gets the stored invitation, whatever code it brings, and pays nobody again.
  if (auto earlier = RedeemedBy(guest)) return earlier;
  auto sender = Directory(call, guest).WithCode(invitation.Code);
  if (!sender) return std::nullopt;
  if (sender->Id == guest.Id) return Refuse("Players can't invite themselves");

  Player host{call.Database, sender->Id};
  bool isFirst = call.Database.Run("INSERT OR IGNORE INTO invites (guest, host, redeemed) VALUES (?, ?, ?)", guest.Id,
                                   host.Id, call.Now) > 0;
  // The guest's row exists but RedeemedBy didn't find it, since its join drops rows without a
  // host.
  if (!isFirst) return std::nullopt;
  Wallet(host).AddReceivable(ConfigFor(call, host).Global.InviteFriendCoins, Wire::ReceivableSourceId::FriendInvite);
  Announce(call, host, Deeds::FriendJoined{});
  if (Profile(guest).Exists()) BefriendHost(call, guest);
  return RedeemedBy(guest);
}

}

void BefriendHost(const Call& call, const Player& guest) {
  auto host = guest.Database.Value<Guid>("SELECT host FROM invites WHERE guest = ? AND host IS NOT NULL", guest.Id);
  if (!host) return;
  BeginToFollow(call, guest, *host);
  BeginToFollow(call, {guest.Database, *host}, guest.Id);
}

void RegisterInvites(Registry& registry) {
  registry.AddTables(Tables);
  registry.Add(Wire::MirelApiEndpoint.RedeemInvite, RedeemInvite);
}

}
