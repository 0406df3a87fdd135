/*
 * Keeps who follows whom and answers the calls that change or list it. The handlers check the
 * request, Follows changes or counts the rows, and Directory builds the lists of profiles. New
 * follows go through BeginToFollow, which the invitations also use, so both ways announce the
 * deed.
 */
#include "server/social/Follows.h"

#include "server/Deeds.h"
#include "server/api/Registry.h"
#include "server/social/Directory.h"
#include "server/social/Profile.h"
#include "server/store/Database.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

using Profiles = Wire::OtherBasicProfileListModel;

constexpr int MostFound = 50, MostSuggested = 10;

struct Other {
  Guid OtherPlayer;
};
BOOST_DESCRIBE_STRUCT(Other, (), (OtherPlayer))

struct Query {
  std::string Texto;
  int Limit = 0;
};
BOOST_DESCRIBE_STRUCT(Query, (), (Texto, Limit))

Reply<> Follow(const Call& call, const Player& player, const Other& other) {
  if (other.OtherPlayer == player.Id) return Refuse("Players can't follow themselves");
  if (!Profile(player).Exists()) return Refuse("The player has no profile");
  // Both columns of the table refer to profiles, so both players must have one before the row is
  // added.
  if (!Profile({call.Database, other.OtherPlayer}).Exists()) return Refuse("There is no such profile");

  BeginToFollow(call, player, other.OtherPlayer);
  return {};
}

void Unfollow(const Player& player, const Other& other) { Follows(player).Remove(other.OtherPlayer); }

Profiles GetFollowers(const Call& call, const Player& player) { return {Directory(call, player).Followers()}; }

Profiles GetFollowees(const Call& call, const Player& player) { return {Directory(call, player).Followees()}; }

Profiles SearchProfiles(const Call& call, const Player& player, const Query& query) {
  std::string_view text = query.Texto;
  // A player may type a name or code with "@" in front, which isn't stored as part of either.
  if (text.starts_with('@')) text.remove_prefix(1);
  // SQLite finds an empty text in any name, so the search would return everybody.
  if (text.empty()) return {};
  // The lower bound matters too: SQLite takes a negative LIMIT as no limit.
  return {Directory(call, player).Search(text, std::clamp(query.Limit, 0, MostFound))};
}

Profiles Suggest(const Call& call, const Player& player) {
  return {Directory(call, player).Suggestions(MostSuggested)};
}

}

// The primary key begins with the follower and serves the lookups of followees. The index serves
// the opposite direction.
const char* const Follows::Tables = R"(
  CREATE TABLE IF NOT EXISTS follows (
    follower TEXT REFERENCES profiles ON DELETE CASCADE,
    followee TEXT REFERENCES profiles ON DELETE CASCADE,
    PRIMARY KEY (follower, followee));
  CREATE INDEX IF NOT EXISTS follows_by_followee ON follows (followee);)";

bool Follows::Add(const Guid& followee) {
  // A pair that is already there is ignored and changes no row, which gives false.
  return database_.Run("INSERT OR IGNORE INTO follows (follower, followee) VALUES (?, ?)", player_, followee) > 0;
}

void Follows::Remove(const Guid& followee) {
  database_.Run("DELETE FROM follows WHERE follower = ? AND followee = ?", player_, followee);
}

int Follows::CountFollowers() const {
  // count(*) gives a row even when nobody follows the player, so value() has a 0 to return.
  return database_.Value<int>("SELECT count(*) FROM follows WHERE followee = ?", player_).value();
}

int Follows::CountFollowees() const {
  return database_.Value<int>("SELECT count(*) FROM follows WHERE follower = ?", player_).value();
}

void BeginToFollow(const Call& call, const Player& player, const Guid& followee) {
  Follows follows(player);
  // Counts after the row is added, so the deed of the first follow carries 1. A repeated follow
  // announces nothing.
  if (follows.Add(followee)) Announce(call, player, Deeds::Followed{follows.CountFollowees()});
}

void RegisterFollows(Registry& registry) {
  using Wire::MirelApiEndpoint;
  registry.AddTables(Follows::Tables);
  registry.Add(MirelApiEndpoint.Follow, Follow);
  registry.Add(MirelApiEndpoint.Unfollow, Unfollow);
  registry.Add(MirelApiEndpoint.GetFollowers, GetFollowers);
  registry.Add(MirelApiEndpoint.GetFollowees, GetFollowees);
  registry.Add(MirelApiEndpoint.ProfileSearch, SearchProfiles);
  registry.Add(MirelApiEndpoint.ProfileSuggestions, Suggest);
}

}
