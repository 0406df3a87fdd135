#include "server/badges/Badges.h"

#include "server/api/Registry.h"
#include "server/store/Database.h"
#include "wire/Account.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

constexpr int JoinedTheGroup = 2;
constexpr Badge GroupBadge = {"friends", "One of Us", "You joined the players’ group. This badge is yours."};

struct PlayerAction {
  int Type = 0;
};
BOOST_DESCRIBE_STRUCT(PlayerAction, (), (Type))

Reply<Wire::PlayerActionResponse> RewardAction(const Call& call, const Player& player, const PlayerAction& action) {
  if (action.Type != JoinedTheGroup) return Refuse("There is no reward for this action.");
  return Wire::PlayerActionResponse{Badges(player).Award(GroupBadge, call.Now)};
}

}

const char* const Badges::Tables = R"(
  CREATE TABLE IF NOT EXISTS badges (
    player TEXT REFERENCES players ON DELETE CASCADE,
    badge TEXT,
    won TEXT,
    PRIMARY KEY (player, badge));)";

Wire::PlayerBadgeModel Badges::Award(const Badge& badge, DateTime now) {
  database_.Run("INSERT OR IGNORE INTO badges VALUES (?, ?, ?)", player_, badge.Identifier, now);
  auto won = database_.Value<DateTime>("SELECT won FROM badges WHERE player = ? AND badge = ?", player_, badge.Identifier);
  return {
      .Badge = Guid::FromName(Guid::One, fmt::format("badge/{}", badge.Identifier)),
      .Identificador = std::string(badge.Identifier),
      .Name = std::string(badge.Name),
      .Description = std::string(badge.Description),
      .Language = "en",
      .DataAquisicao = won.value(),
  };
}

void RegisterBadges(Registry& registry) {
  registry.AddTables(Badges::Tables);
  registry.Add(Wire::MirelApiEndpoint.RewardAction, RewardAction);
}

}
