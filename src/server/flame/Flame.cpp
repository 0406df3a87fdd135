/*
 * Stores each player's streak and lets the player recover it after a gap or decline to do so. The
 * handlers and `Flame::Play` take the same path: load the streak, change it, and save it whole.
 * The rules for days are in `Streak`, and `On` tells what the flame looks like on a given day. A
 * player without a row starts with an empty streak.
 */
#include "server/flame/Flame.h"

#include "server/Deeds.h"
#include "server/api/Registry.h"
#include "server/coins/Wallet.h"
#include "server/store/Database.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

struct Today {
  DateTimeOffset Date;
};
BOOST_DESCRIBE_STRUCT(Today, (), (Date))

struct Payment {
  int ValorPago = 0;  // in coins; 0 if the player has watched an ad
};
BOOST_DESCRIBE_STRUCT(Payment, (), (ValorPago))

Reply<Wire::RecuperarChamaResultModel> RecoverFlame(const Player& player, const Today& today, const Payment& payment) {
  Flame flame(player);
  Wallet wallet(player);
  auto day = DayOf(today.Date);
  auto streak = flame.Load();

  // A day that is already recovered skips the payment, so a repeated call costs nothing and still
  // gets a full answer.
  if (!streak.Recovered.contains(day)) {
    if (!streak.TakesRecovery(day)) return Refuse("There is no streak to recover");
    // Comes after the check of the streak, so no coins are spent on a day that can't be recovered.
    if (!wallet.Spend(payment.ValorPago)) return Refuse("The wallet doesn't hold that amount");
    streak.Recover(day);
    flame.Save(streak);
  }
  // The wallet is read after the payment, so the game receives the new balance.
  return Wire::RecuperarChamaResultModel{.Chama = streak.On(day), .Carteira = wallet.Contents()};
}

Wire::PlayerFlameModel DeclineRecovery(const Player& player, const Today& today) {
  Flame flame(player);
  auto day = DayOf(today.Date);
  auto streak = flame.Load();
  streak.DeclineRecovery(day);
  flame.Save(streak);
  return streak.On(day);
}

}

const char* const Flame::Tables = R"(
  CREATE TABLE IF NOT EXISTS flames (player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE, streak TEXT);)";

// Converts streaks stored as runs into lists of days. `runs` collects the main run and those under
// "Ahead" and "Before"; a missing one has no length and is dropped by `length > 0`. `days` unfolds
// each run: length 3 with last day 100 gives 98, 99 and 100. Grouping removes days that occur in
// several runs. The days outside the main run come first and the main run's days follow, both in
// ascending order.
const char* const Flame::DaysPlayed = R"(
  UPDATE flames SET streak = (
    WITH RECURSIVE
      runs(length, last, ahead) AS (
        SELECT streak ->> 'Run', streak ->> 'LastPlayed', FALSE
        UNION ALL SELECT streak ->> '$.Ahead.Run', streak ->> '$.Ahead.LastPlayed', TRUE
        UNION ALL SELECT streak ->> '$.Before.Run', streak ->> '$.Before.LastPlayed', TRUE WHERE streak ->> 'Run' = 1),
      days(day, last, ahead) AS (
        SELECT last - length + 1, last, ahead FROM runs WHERE length > 0
        UNION ALL SELECT day + 1, last, ahead FROM days WHERE day < last)
    SELECT json_object(
      'Played', json_group_array(day),
      'Recovered', json_array(ifnull(streak ->> 'RecoveredOn', 0)),
      'DeclinedOn', iif(streak ->> 'RecoveryDeclined', (streak ->> 'LastPlayed') + 1, 0),
      'BestRun', streak ->> 'BestRun',
      'BestOn', iif(streak ->> 'NewRecord', streak ->> 'LastPlayed', 0))
    FROM (SELECT day FROM days GROUP BY day ORDER BY min(ahead) DESC, day)))";

void Flame::Play(const Call& call, Day day, bool sinceYesterday) {
  auto streak = Load();
  // Remembered for the comparison below: a game that doesn't lengthen the run, such as one on a
  // day already counted, announces nothing.
  int before = streak.On(day).DiasAcesa;
  if (sinceYesterday)
    streak.PlaySinceYesterday(day);
  else
    streak.Play(day);
  // Saved before the announcement, so that whatever reacts to it finds the new streak in the
  // database.
  Save(streak);
  int run = streak.On(day).DiasAcesa;
  if (run > before) Announce(call, {database_, player_}, Deeds::StreakGrew{run});
}

Streak Flame::Load() const {
  return database_.Value<Streak>("SELECT streak FROM flames WHERE player = ?", player_).value_or(Streak());
}

void Flame::Save(const Streak& streak) {
  database_.Run("INSERT INTO flames (player, streak) VALUES (?, ?) ON CONFLICT DO UPDATE SET streak = excluded.streak",
                player_, streak);
}

void RegisterFlame(Registry& registry) {
  registry.AddTables(Flame::Tables);
  registry.ChangeTables(8, Flame::DaysPlayed);
  registry.Add(Wire::MirelApiEndpoint.FlameRecover, RecoverFlame);
  registry.Add(Wire::MirelApiEndpoint.FlameRejectRecover, DeclineRecovery);
}

}
