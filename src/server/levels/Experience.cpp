/*
 * Stores one number for each player, the total XP, and works out the level from it whenever it is
 * asked for. Earned XP goes through `Add`, which saves the new total before it announces the gain
 * and pays for new levels. Offers of repeated XP have a table of their own, and taking one removes
 * it.
 */
#include "server/levels/Experience.h"

#include "server/Deeds.h"
#include "server/coins/Wallet.h"
#include "server/missions/Seasons.h"
#include "server/store/Database.h"

namespace Server {

namespace {

constexpr int LevelUpCoins = 50;

// Level 1 takes 100 XP and level 2 takes 140. Level 23 takes 980, and from level 24 on the limit
// of 1000 holds.
int XpToLeave(int level) { return std::min(60 + 40 * level, 1000); }

}

Wire::PlayerLevelModel LevelOf(int totalXp) {
  int level = 1;
  int xp = totalXp;
  // A total of 250 pays 100 for level 1 and 140 for level 2. That leaves 10 of the 180 XP that
  // level 3 takes.
  for (; xp >= XpToLeave(level); ++level) xp -= XpToLeave(level);

  int whole = XpToLeave(level);
  return {
      .Level = level,
      .TotalXp = totalXp,
      .CurrentXp = xp,
      .XpLeftToLevelUp = whole - xp,
      .XpToLevelUp = whole,
      .Progress = double(xp) / whole,
      .RewardLevelUp = {.Coins = LevelUpCoins},
  };
}

const char* const Experience::Tables = R"(
  CREATE TABLE IF NOT EXISTS experience (player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE, xp INTEGER);
  CREATE TABLE IF NOT EXISTS xp_offers (player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE, xp INTEGER);)";

Wire::PlayerLevelModel Experience::Level() const { return LevelOf(Total()); }

Wire::XpComputeResultModel Experience::DescribeGain(const Call& call, int xp) const {
  Wire::XpComputeResultModel gain{.Level = Level(), .XpGained = xp, .Reward = {.Xp = xp}};
  // The missions result is present even without a gain, so that a caller can fill it in, as
  // `GiveXpAgain` does.
  gain.MissionsResult.emplace();
  if (xp > 0) gain.MissionsResult = Seasons(call, {database_, player_}).LastGain();
  return gain;
}

void Experience::Add(const Call& call, int xp) {
  if (xp == 0) return;
  // Must be read before the total changes, or no new level would be noticed.
  int before = Level().Level;
  SetTotal(Total() + xp);
  int after = Level().Level;

  Player player{database_, player_};
  Announce(call, player, Deeds::XpEarned{xp});
  // One gain can pass several levels: from 2 to 4 makes one receivable of 100 coins, but levels 3
  // and 4 are announced separately.
  if (after > before) Wallet(player).AddReceivable(LevelUpCoins * (after - before), Wire::ReceivableSourceId::LevelUp);
  for (int level = before + 1; level <= after; ++level) Announce(call, player, Deeds::LevelReached{level});
}

void Experience::RaiseTo(int level) {
  int needed = 0;
  // Level 3 needs 100 + 140 = 240 XP in total. A player who already has more keeps it.
  for (int below = 1; below < level; ++below) needed += XpToLeave(below);
  SetTotal(std::max(Total(), needed));
}

void Experience::OfferAgain(int xp) {
  database_.Run("INSERT INTO xp_offers (player, xp) VALUES (?, ?) ON CONFLICT DO UPDATE SET xp = excluded.xp", player_,
                xp);
}

int Experience::TakeOffer() {
  // Reading and deleting are one statement, so a second call finds no row and returns 0.
  return database_.Value<int>("DELETE FROM xp_offers WHERE player = ? RETURNING xp", player_).value_or(0);
}

int Experience::Total() const {
  return database_.Value<int>("SELECT xp FROM experience WHERE player = ?", player_).value_or(0);
}

void Experience::SetTotal(int xp) {
  database_.Run("INSERT INTO experience (player, xp) VALUES (?, ?) ON CONFLICT DO UPDATE SET xp = excluded.xp", player_,
                xp);
}

}
