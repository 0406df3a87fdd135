/*
 * Collects a player's coins up to a fixed size and moves them to the wallet on a claim. Bringing
 * coins in and paying them out are separate steps: Add fills the bank, and TakeAll empties it for
 * ClaimPiggyBank, which credits the wallet.
 */
#include "server/social/PiggyBank.h"

#include "server/api/Registry.h"
#include "server/coins/Wallet.h"
#include "server/levels/Experience.h"
#include "server/store/Database.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

// The claim is never refused, because the game repeats it until it succeeds. An empty bank pays nothing.
Wire::PiggyBankClaimResultModel ClaimPiggyBank(const Call& call, const Player& player) {
  PiggyBank bank(player);
  Wallet wallet(player);
  // Must run before the answer is built, or Contents() would still show the claimed coins.
  int coins = bank.TakeAll();
  if (coins > 0) wallet.AddReceivable(coins, Wire::ReceivableSourceId::PiggyBank);
  return {
      .PiggyBank = bank.Contents(),
      .PlayerCarteira = wallet.Contents(),
      .XpComputeResult = Experience(player).DescribeGain(call, 0),
      .Reward = {.Coins = coins},
  };
}

}

const char* const PiggyBank::Tables = R"(
  CREATE TABLE IF NOT EXISTS piggy_banks (
    player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE,
    coins INTEGER);)";

Wire::PlayerPiggyBankModel PiggyBank::Contents() const {
  auto coins = database_.Value<int>("SELECT coins FROM piggy_banks WHERE player = ?", player_);
  // A player without a row has an empty bank, which is also the state after a claim.
  return {.Coins = coins.value_or(0), .Size = Size};
}

int PiggyBank::Add(int coins) {
  int before = Contents().Coins;
  int after = std::min(before + coins, Size);
  database_.Run(
      "INSERT INTO piggy_banks (player, coins) VALUES (?, ?) ON CONFLICT DO UPDATE SET coins = excluded.coins", player_,
      after);
  return after - before;
}

int PiggyBank::TakeAll() {
  // Reads and deletes in one statement, so a repeated claim finds no row and gets 0.
  return database_.Value<int>("DELETE FROM piggy_banks WHERE player = ? RETURNING coins", player_).value_or(0);
}

void RegisterPiggyBank(Registry& registry) {
  registry.AddTables(PiggyBank::Tables);
  registry.Add(Wire::MirelApiEndpoint.PiggyBankClaim, ClaimPiggyBank);
}

}
