/*
 * Keeps the coins of a player, the amounts still to be collected, the offer to get coins again and
 * the free grants of each day. Whatever changes the balance goes through `Add`, which stores the
 * current coins plus the amount; `Spend` checks the amount and then adds its negative. A player
 * without a row in `wallets` counts as having the starting coins, so no wallet has to be created
 * beforehand.
 */
#include "server/coins/Wallet.h"

#include "server/store/Database.h"

namespace Server {

namespace {

// Serves both as the multiplier that `Contents` reports and as the factor that `Collect` pays, so
// the two agree.
constexpr int AdMultiplier = 2;

struct Receivable {
  Guid Id;
  int Coins = 0;
  Wire::ReceivableSourceId Source{};
};

}

const char* const Wallet::Tables = R"(
  CREATE TABLE IF NOT EXISTS wallets (
    player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE,
    coins INTEGER CHECK (coins >= 0));
  CREATE TABLE IF NOT EXISTS receivables (
    player TEXT REFERENCES players ON DELETE CASCADE,
    id TEXT,
    coins INTEGER,
    source INTEGER,
    PRIMARY KEY (player, id));
  CREATE TABLE IF NOT EXISTS coin_offers (player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE, coins INTEGER);
  CREATE TABLE IF NOT EXISTS free_grants (player TEXT REFERENCES players ON DELETE CASCADE, day INTEGER);)";

Wire::WalletModel Wallet::Contents() const {
  Wire::WalletModel wallet{.ValorConsolidado = Coins()};
  constexpr auto sql = "SELECT id, coins, source FROM receivables WHERE player = ? ORDER BY rowid";
  for (const auto& [id, coins, source] : database_.Rows<Receivable>(sql, player_))
    wallet.ValoresAReceber.push_back({.Id = id, .Valor = coins, .Multiplicador = AdMultiplier, .IndiceOrigem = source});
  return wallet;
}

void Wallet::Add(int coins) {
  // The first change creates the row: adding 50 to an untouched wallet stores 300 + 50 = 350. The
  // table's check rejects a sum below zero.
  database_.Run("INSERT INTO wallets (player, coins) VALUES (?, ?) ON CONFLICT DO UPDATE SET coins = excluded.coins",
                player_, Coins() + coins);
}

bool Wallet::Spend(int coins) {
  // A negative amount would raise the balance, since `Add` gets the amount with its sign turned.
  if (coins < 0 || coins > Coins()) return false;
  Add(-coins);
  return true;
}

void Wallet::AddReceivable(int coins, Wire::ReceivableSourceId source) {
  database_.Run("INSERT INTO receivables (player, id, coins, source) VALUES (?, ?, ?, ?)", player_, Guid::Random(),
                coins, source);
}

void Wallet::Collect(const Guid& receivable, bool doubled) {
  // One statement both removes the receivable and reads its coins, so it pays only once. A
  // receivable of 40 coins gives 80 if doubled.
  constexpr auto sql = "DELETE FROM receivables WHERE player = ? AND id = ? RETURNING coins";
  if (auto coins = database_.Value<int>(sql, player_, receivable)) Add(doubled ? *coins * AdMultiplier : *coins);
}

void Wallet::OfferAgain(int coins) {
  // A player has at most one offer; a new one replaces an offer that wasn't taken.
  database_.Run(
      "INSERT INTO coin_offers (player, coins) VALUES (?, ?) ON CONFLICT DO UPDATE SET coins = excluded.coins", player_,
      coins);
}

bool Wallet::TakeAgain(int coins) {
  // Deleting the row is also the check: a matching offer is used up, and another amount leaves it
  // open.
  if (database_.Run("DELETE FROM coin_offers WHERE player = ? AND coins = ?", player_, coins) == 0) return false;
  Add(coins);
  return true;
}

int Wallet::FreeGrantsOn(Day day) const {
  // The count returns a row even without any grants, so there is a value here, namely 0.
  return database_.Value<int>("SELECT count(*) FROM free_grants WHERE player = ? AND day = ?", player_, day).value();
}

void Wallet::CountFreeGrant(Day day) {
  database_.Run("INSERT INTO free_grants (player, day) VALUES (?, ?)", player_, day);
}

int Wallet::Coins() const {
  return database_.Value<int>("SELECT coins FROM wallets WHERE player = ?", player_).value_or(StartingCoins);
}

}
