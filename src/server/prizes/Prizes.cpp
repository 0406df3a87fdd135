/*
 * Keeps the prizes of a player from the award to the claim and pays them out. Award inserts an
 * unclaimed row, Unclaimed lists such rows for the game, and ClaimPrize marks one as claimed
 * before it adds coins and XP. Claimed rows stay in the table, where they block a second award and
 * still count in Count.
 */
#include "server/prizes/Prizes.h"

#include "server/api/Registry.h"
#include "server/coins/Wallet.h"
#include "server/levels/Experience.h"
#include "server/store/Database.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

struct OpenPrize {
  Guid Id;
  Wire::PrizeType Type{};
  int Coins = 0, Xp = 0;
};

struct PrizeClaim {
  Guid PrizeId;
  bool Doubled = false;
};
BOOST_DESCRIBE_STRUCT(PrizeClaim, (), (PrizeId, Doubled))

Wire::PrizesListModel GetPrizes(const Player& player) { return Prizes(player).Unclaimed(); }

// The claim is never refused, because the game can't leave its dialog until it succeeds. A repeated one pays nothing.
Wire::ClaimPrizeResult ClaimPrize(const Call& call, const Player& player, const PrizeClaim& claim) {
  Prizes prizes(player);
  // An unknown id gives an empty prize, so the answer below is built with a gain of 0.
  auto prize = prizes.Find(claim.PrizeId).value_or(Prize());
  int factor = claim.Doubled ? 2 : 1;

  Wallet wallet(player);
  Experience experience(player);
  // Claim changes a row only the first time, so its result decides whether to pay. A doubled prize
  // of 100 coins and 40 XP pays 200 and 80.
  if (prizes.Claim(claim.PrizeId)) {
    wallet.Add(prize.Coins * factor);
    experience.Add(call, prize.Xp * factor);
  }
  // The gain is described from the prize even if nothing was paid now, so a repeated claim still
  // shows its XP.
  return {.PlayerCarteira = wallet.Contents(), .XpComputeResult = experience.DescribeGain(call, prize.Xp * factor)};
}

}

const char* const Prizes::Tables = R"(
  CREATE TABLE IF NOT EXISTS prizes (
    player TEXT REFERENCES players ON DELETE CASCADE,
    id TEXT,
    type INTEGER,
    occasion INTEGER,
    coins INTEGER,
    xp INTEGER,
    claimed INTEGER,
    PRIMARY KEY (player, type, occasion));)";

// The new id can't reveal a duplicate. It is the primary key of player, type and occasion that
// makes the insert do nothing, and then the number of changed rows is 0.
bool Prizes::Award(const Prize& prize) {
  constexpr auto sql = R"(
    INSERT OR IGNORE INTO prizes (player, id, type, occasion, coins, xp, claimed) VALUES (?, ?, ?, ?, ?, ?, FALSE))";
  return database_.Run(sql, player_, Guid::Random(), prize.Type, prize.Occasion, prize.Coins, prize.Xp) > 0;
}

Wire::PrizesListModel Prizes::Unclaimed() const {
  constexpr auto sql = "SELECT id, type, coins, xp FROM prizes WHERE player = ? AND NOT claimed ORDER BY rowid";
  Wire::PrizesListModel list;
  for (const auto& [id, type, coins, xp] : database_.Rows<OpenPrize>(sql, player_))
    list.PrizesList.push_back({
        .Id = id,
        .Origem = type,
        .Items = {{Wire::PrizeItemType::Coins, coins}, {Wire::PrizeItemType::Xp, xp}},
        .Doublable = true,
    });
  return list;
}

int Prizes::Count(Wire::PrizeType type) const {
  // A count gives a row even when nothing matches, so there is a value to take.
  return database_.Value<int>("SELECT count(*) FROM prizes WHERE player = ? AND type = ?", player_, type).value();
}

// Finds claimed prizes as well, which ClaimPrize needs to answer a repeated claim.
std::optional<Prize> Prizes::Find(const Guid& id) const {
  constexpr auto sql = "SELECT type, occasion, coins, xp FROM prizes WHERE player = ? AND id = ?";
  return database_.FirstRow<Prize>(sql, player_, id);
}

bool Prizes::Claim(const Guid& id) {
  // The check and the change are one statement, so two claims of the same prize can't both
  // succeed.
  return database_.Run("UPDATE prizes SET claimed = TRUE WHERE player = ? AND id = ? AND NOT claimed", player_, id) > 0;
}

void RegisterPrizes(Registry& registry) {
  registry.AddTables(Prizes::Tables);
  registry.Add(Wire::MirelApiEndpoint.PrizesGet, GetPrizes);
  registry.Add(Wire::MirelApiEndpoint.PrizesClaim, ClaimPrize);
}

}
