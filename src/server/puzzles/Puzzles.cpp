/*
 * Connects the puzzle endpoints to the stores behind them. RegisterPuzzles hands over the tables
 * and their changes, then adds handlers for each game and two that all games share. A request for
 * a puzzle is refused if the game lacks the language; otherwise Shelf finds or makes the puzzle,
 * Plays records the start, and the model is returned. Daily requests reach their slot through
 * SlotOf, so the same choice leads to the same slot in each handler.
 */
#include "server/puzzles/Puzzles.h"

#include "server/content/Content.h"
#include "server/games/Games.h"
#include "server/puzzles/Completion.h"
#include "server/puzzles/Plays.h"
#include "server/puzzles/Reports.h"
#include "server/puzzles/Statistics.h"

namespace Server {

namespace {

// SlotOf treats each difficulty other than Hard as Regular, so a daily request can't reach an
// unlimited slot.
struct DailyChoice {
  DateTimeOffset Date;
  Wire::PuzzleDifficulty Difficulty{};
};
BOOST_DESCRIBE_STRUCT(DailyChoice, (), (Date, Difficulty))

struct GameChoice {
  Wire::PuzzleType GameMode{};
};
BOOST_DESCRIBE_STRUCT(GameChoice, (), (GameMode))

Slot SlotOf(Wire::PuzzleType game, const DailyChoice& choice) {
  return {game, choice.Difficulty == Wire::PuzzleDifficulty::Hard ? Mode::Hard : Mode::Regular, DayOf(choice.Date)};
}

constexpr auto NotInLanguage = "The game is not offered in this language";

// Obtain must come before Start, because it may make the puzzle outside the transaction, and
// nothing may be written before that. The start gets the current local day and not the chosen
// date, so an older puzzle counts as started today.
Reply<Json> GetDaily(const Game& game, const Call& call, const Player& player, const DailyChoice& choice) {
  if (!call.Content.Has(game.Content, call.Language)) return Refuse(NotInLanguage);
  auto puzzle = Shelf(call).Obtain(game, SlotOf(game.Type, choice));
  Plays(player).Start(puzzle.Slot, DayOf(call.Now.ToLocal()));
  return puzzle.Model;
}

// Returns the same puzzle until it is completed.
Reply<Json> GetUnlimited(const Game& game, const Call& call, const Player& player) {
  if (!call.Content.Has(game.Content, call.Language)) return Refuse(NotInLanguage);
  Plays plays(player);
  auto puzzle = Shelf(call).Obtain(game, plays.NextUnlimited(game.Type, call.Language));
  plays.Start(puzzle.Slot, DayOf(call.Now.ToLocal()));
  return puzzle.Model;
}

Reply<Json> GetResult(const Game& game, const Call& call, const Player& player, const DailyChoice& choice) {
  return EarlierResult(game, call, player, SlotOf(game.Type, choice));
}

// The player isn't used, as the figures cover everybody's plays.
Wire::DailyPuzzleStatisticsModel GetDailyStatistics(const Call& call, const Player&, const GameChoice& game,
                                                    const DailyChoice& choice) {
  return Plays::OfAllPlayers(call.Database, SlotOf(game.GameMode, choice), call.Language);
}

void ReportPuzzle(const Call& call, const Player& player, const Report& report) {
  Reports(player).Add(report, call.Now);
}

}

// The changes build on the tables and on each other. IndexOfScores has to follow OnePerLanguage,
// which drops the old plays table together with its indexes.
void RegisterPuzzles(Registry& registry) {
  for (const auto* tables : {Shelf::Tables, Plays::Tables, Statistics::Tables, Reports::Tables})
    registry.AddTables(tables);
  registry.ChangeTables(2, Plays::DayOfStart);
  registry.ChangeTables(7, Plays::OnePerLanguage);
  registry.ChangeTables(11, Shelf::Models);
  registry.ChangeTables(12, Plays::IndexOfScores);

  for (const auto& game : Games()) {
    registry.Add(game.Endpoints.Get, GetDaily, game);
    registry.Add(game.Endpoints.Complete, CompleteDaily, game);
    registry.Add(game.Endpoints.Result, GetResult, game);
    registry.Add(game.Endpoints.GetUnlimited, GetUnlimited, game);
    registry.Add(game.Endpoints.CompleteUnlimited, CompleteUnlimited, game);
  }
  registry.Add(Wire::MirelApiEndpoint.GetDailyPuzzleStatistics, GetDailyStatistics);
  registry.Add(Wire::MirelApiEndpoint.ReportPuzzle, ReportPuzzle);
}

}
