/*
 * Stores the badges that players have won, and answers the requests to list them and to reward an
 * action. `Award` first looks for an earlier win; only a new badge is stored and announced. The
 * row keeps the texts and the picture as they were at that time. `All` prefers the definition that
 * `Badge::Find` gives for the current call and falls back on the stored copy if there is none.
 */
#include "server/badges/Badges.h"

#include "server/Deeds.h"
#include "server/api/Registry.h"
#include "server/content/Pages.h"
#include "server/content/Phrases.h"
#include "server/missions/Catalog.h"
#include "server/store/Database.h"
#include "wire/Account.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

constexpr int JoinedTheGroup = 2;
constexpr auto GroupBadgeName = "group";

struct PlayerAction {
  int Type = 0;
};
BOOST_DESCRIBE_STRUCT(PlayerAction, (), (Type))

struct WonBadge {
  std::string Identifier, Name, Description, Picture;
  DateTime Won;
};

Badge GroupBadge(const Call& call) {
  const auto& phrases = Phrases::Of(call);
  return {GroupBadgeName, phrases.Say("group-badge"), phrases.Say("group-badge-text"), "group.svg"};
}

// Id and image come from `Badge::Describe`, so that they are formed in one place. The date is the
// only part that depends on the player.
Wire::PlayerBadgeModel DescribeOwned(const Call& call, const Badge& badge, DateTime won) {
  auto model = badge.Describe(call);
  return {
      .Badge = model.Id,
      .Identificador = badge.Identifier,
      .Name = badge.Name,
      .Description = badge.Description,
      .Language = call.Language,
      .Image = model.Image,
      .DataAquisicao = won,
  };
}

Wire::PlayerBadgeListModel ListBadges(const Call& call, const Player& player) { return {Badges(player).All(call)}; }

Reply<Wire::PlayerActionResponse> RewardAction(const Call& call, const Player& player, const PlayerAction& action) {
  // Sending the action again gives the same badge with its first date, because `Award` finds the
  // earlier win.
  if (action.Type != JoinedTheGroup) return Refuse("There is no reward for this action.");
  return Wire::PlayerActionResponse{Badges(player).Award(call, GroupBadge(call))};
}

}

Wire::BadgeModel Badge::Describe(const Call& call) const {
  // The id is made from a name, "badge/group" for the group badge, so it needn't be stored.
  // Changing an identifier therefore changes the id too, and rows stored under the old identifier
  // no longer match the badge.
  return {
      .Id = Guid::FromName(Guid::One, fmt::format("badge/{}", Identifier)),
      .Name = Name,
      .Identificador = Identifier,
      .Image = {fmt::format("{}/badges/{}", call.Pages.Host, Picture)},
  };
}

std::optional<Badge> Badge::Find(const Call& call, std::string_view identifier) {
  // The group badge is built in this file; any other identifier is looked up in the mission
  // catalog.
  if (identifier == GroupBadgeName) return GroupBadge(call);
  return MissionCatalog::Of(call).FindBadge(identifier);
}

const char* const Badges::Tables = R"(
  CREATE TABLE IF NOT EXISTS badges (
    player TEXT REFERENCES players ON DELETE CASCADE,
    badge TEXT,
    name TEXT,
    description TEXT,
    picture TEXT,
    won TEXT,
    PRIMARY KEY (player, badge));)";

Wire::PlayerBadgeModel Badges::Award(const Call& call, const Badge& badge) {
  constexpr auto sql = "SELECT won FROM badges WHERE player = ? AND badge = ?";
  // The insert below would break the primary key if the player already had the badge. Returning
  // here also keeps the badge from being announced twice. Only the date comes from the row; the
  // texts are those of the badge that was passed in.
  if (auto won = database_.Value<DateTime>(sql, player_, badge.Identifier)) return DescribeOwned(call, badge, *won);

  database_.Run("INSERT INTO badges (player, badge, name, description, picture, won) VALUES (?, ?, ?, ?, ?, ?)",
                player_, badge.Identifier, badge.Name, badge.Description, badge.Picture, call.Now);
  auto owned = DescribeOwned(call, badge, call.Now);
  Announce(call, {database_, player_}, Deeds::BadgeWon{owned});
  return owned;
}

std::vector<Wire::PlayerBadgeModel> Badges::All(const Call& call) const {
  constexpr auto sql = "SELECT badge, name, description, picture, won FROM badges WHERE player = ? ORDER BY rowid";
  std::vector<Wire::PlayerBadgeModel> all;
  for (const auto& [identifier, name, description, picture, won] : database_.Rows<WonBadge>(sql, player_)) {
    Badge asWon{identifier, name, description, picture};
    all.push_back(DescribeOwned(call, Badge::Find(call, identifier).value_or(asWon), won));
  }
  return all;
}

void RegisterBadges(Registry& registry) {
  registry.AddTables(Badges::Tables);
  registry.Add(Wire::MirelApiEndpoint.GetBadges, ListBadges);
  registry.Add(Wire::MirelApiEndpoint.RewardAction, RewardAction);
}

}
