/*
 * Keeps one record of statistics for each player, covering all games. Results, streaks and times
 * are worked out anew from Plays, while Game::Count updates the record from the play that was
 * sent.
 */
#include "server/puzzles/Statistics.h"

#include "server/puzzles/Game.h"
#include "server/puzzles/Plays.h"
#include "server/store/Database.h"

namespace Server {

namespace {

// Gives a new player empty counts here instead of none.
Wire::PlayerStatisticsModel OfNewPlayer() {
  Wire::PlayerStatisticsModel all;
  all.Connected.WinsByMoves.emplace();
  all.Hashtag.JogadasByTentativas.emplace();
  return all;
}

Tally TallyOf(const Plays& plays, const Game& game, Statistics::NewRecords records) {
  auto tally = TallyOf(plays.Scores(game.Type));
  if (records == Statistics::NewRecords::Hidden) {
    tally.NewBestTime = false;
    tally.NewBestStreak = false;
  }
  return tally;
}

}

const char* const Statistics::Tables = R"(
  CREATE TABLE IF NOT EXISTS statistics (player TEXT PRIMARY KEY REFERENCES players ON DELETE CASCADE, games TEXT);)";

// The flags for new records are hidden before storing, because they concern the last play only and
// would otherwise stay in the record.
void Statistics::Count(const Game& game, const Json& play) {
  Plays plays({database_, player_});
  auto all = All();
  game.SetTally(all, TallyOf(plays, game, NewRecords::Hidden));
  game.Count(all, play);
  all.TotalGamesPlayed = plays.Count();
  all.TotalHardModeGamesPlayed = plays.Count(Mode::Hard);
  database_.Run("INSERT INTO statistics (player, games) VALUES (?, ?) ON CONFLICT DO UPDATE SET games = excluded.games",
                player_, all);
}

Wire::PlayerStatisticsModel Statistics::All() const {
  constexpr auto sql = "SELECT games FROM statistics WHERE player = ?";
  return database_.Value<Wire::PlayerStatisticsModel>(sql, player_).value_or(OfNewPlayer());
}

// Puts the fresh tally into a local copy, so asking for statistics changes nothing in the
// database.
Json Statistics::Of(const Game& game, NewRecords records) const {
  auto all = All();
  return game.SetTally(all, TallyOf(Plays({database_, player_}), game, records));
}

}
