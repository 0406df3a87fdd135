/*
 * Keeps a player's begun and completed puzzles in two tables. Start writes a row to starts, and
 * Complete adds the play to plays and removes that row. A slot alone identifies a start, while a
 * play also needs its puzzle, because each language has a puzzle of its own in the same slot.
 * Plays are read back in the order of their rowid, so the order of insertion is part of the data.
 * The two static functions work across all players.
 */
#include "server/puzzles/Plays.h"

#include "server/locale/Locale.h"
#include "server/puzzles/Packed.h"
#include "server/store/Database.h"

namespace Server {

namespace {

// Unlimited numbers are split into blocks, one for each language: language number 3 owns 3,000,000
// to 3,999,999. Stored numbers depend on this length, so changing it would detach players from
// their series.
constexpr int SeriesLength = 1'000'000;

// The fields have the order of the columns that both Completed queries select.
struct Row {
  Guid Puzzle;
  bool Won = false;
  TimeSpan Elapsed;
  int Xp = 0;
  std::string Play;  // compressed by `Pack`
};

CompletedPlay Read(const Row& row) { return {row.Puzzle, row.Won, row.Elapsed, row.Xp, Unpack(row.Play)}; }

}

const char* const Plays::Tables = R"(
  CREATE TABLE IF NOT EXISTS starts (
    player TEXT REFERENCES players ON DELETE CASCADE,
    game INTEGER,
    mode INTEGER,
    number INTEGER,
    PRIMARY KEY (player, game, mode, number));
  CREATE TABLE IF NOT EXISTS plays (
    player TEXT REFERENCES players ON DELETE CASCADE,
    game INTEGER,
    mode INTEGER,
    number INTEGER,
    puzzle TEXT REFERENCES puzzles,
    won INTEGER,
    elapsed INTEGER,
    xp INTEGER,
    play TEXT,
    PRIMARY KEY (player, game, mode, number));
  CREATE INDEX IF NOT EXISTS plays_by_slot ON plays (game, mode, number);)";

// Starts from before this change have no day, so WasStartedOn doesn't match them.
const char* const Plays::DayOfStart = "ALTER TABLE starts ADD COLUMN day INTEGER";

// Won and elapsed are in the index so that Scores can be answered from it alone, without reading
// the rows with their long play texts.
const char* const Plays::IndexOfScores = "CREATE INDEX plays_by_game ON plays (player, game, won, elapsed)";

// SQLite can't change a primary key, so the table is rebuilt with the puzzle in it. Copying in the
// order of rowid keeps the plays from oldest to newest, which Scores and Completed rely on.
// Dropping the old table also drops its indexes, so plays_by_slot is created again.
const char* const Plays::OnePerLanguage = R"(
  CREATE TABLE new_plays (
    player TEXT REFERENCES players ON DELETE CASCADE,
    game INTEGER,
    mode INTEGER,
    number INTEGER,
    puzzle TEXT REFERENCES puzzles,
    won INTEGER,
    elapsed INTEGER,
    xp INTEGER,
    play TEXT,
    PRIMARY KEY (player, game, mode, number, puzzle));
  INSERT INTO new_plays (player, game, mode, number, puzzle, won, elapsed, xp, play)
    SELECT player, game, mode, number, puzzle, won, elapsed, xp, play FROM plays ORDER BY rowid;
  DROP TABLE plays;
  ALTER TABLE new_plays RENAME TO plays;
  CREATE INDEX plays_by_slot ON plays (game, mode, number))";

// If the slot has a start already, the row stays as it is, so asking for an open puzzle on a later
// day keeps the first day.
void Plays::Start(Slot slot, Day today) {
  database_.Run("INSERT OR IGNORE INTO starts (player, game, mode, number, day) VALUES (?, ?, ?, ?, ?)", player_,
                slot.Game, slot.Mode, slot.Number, today);
}

bool Plays::WasStartedOn(Day day, Slot slot) const {
  constexpr auto sql = "SELECT 1 FROM starts WHERE player = ? AND game = ? AND mode = ? AND number = ? AND day = ?";
  return database_.Value<int>(sql, player_, slot.Game, slot.Mode, slot.Number, day).has_value();
}

// Unlike Start, this doesn't ignore an existing row: the primary key rejects a second play of the
// same puzzle in a slot.
void Plays::Complete(Slot slot, const CompletedPlay& play) {
  constexpr auto sql = R"(
    INSERT INTO plays (player, game, mode, number, puzzle, won, elapsed, xp, play) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?))";
  database_.Run(sql, player_, slot.Game, slot.Mode, slot.Number, play.Puzzle, play.Won, play.Elapsed, play.Xp,
                Pack(play.Play));
  // A start has no language, so completing the slot in one language ends it for the others too.
  database_.Run("DELETE FROM starts WHERE player = ? AND game = ? AND mode = ? AND number = ?", player_, slot.Game,
                slot.Mode, slot.Number);
}

std::optional<CompletedPlay> Plays::Completed(Slot slot, const Guid& puzzle) const {
  constexpr auto sql = R"(
    SELECT puzzle, won, elapsed, xp, play FROM plays
    WHERE player = ? AND game = ? AND mode = ? AND number = ? AND puzzle = ?)";
  return database_.FirstRow<Row>(sql, player_, slot.Game, slot.Mode, slot.Number, puzzle).transform(Read);
}

// The comparison with the language gives 1 or 0, so a matching play sorts first and the oldest
// play comes next. With a German play and a later English one, English gets the second, and French
// gets the first.
std::optional<CompletedPlay> Plays::Completed(Slot slot, const std::string& language) const {
  constexpr auto sql = R"(
    SELECT puzzle, won, elapsed, xp, play FROM plays JOIN puzzles ON id = puzzle
    WHERE player = ? AND plays.game = ? AND plays.mode = ? AND plays.number = ?
    ORDER BY language = ? DESC, plays.rowid)";
  return database_.FirstRow<Row>(sql, player_, slot.Game, slot.Mode, slot.Number, language).transform(Read);
}

bool Plays::HasWon(Slot slot) const {
  constexpr auto sql = "SELECT 1 FROM plays WHERE player = ? AND game = ? AND mode = ? AND number = ? AND won";
  return database_.Value<int>(sql, player_, slot.Game, slot.Mode, slot.Number).has_value();
}

// Both days are included. Unlimited slots are left out because their numbers aren't days and could
// fall into the range by chance.
Plays::Statuses Plays::DailyStatuses(Day first, Day last) const {
  Statuses statuses;
  auto mark = [&](const char* sql, Wire::PuzzleStatus status) {
    for (auto slot : database_.Rows<Slot>(sql, player_, Mode::Unlimited, first, last)) statuses[slot] = status;
  };
  // Starts are marked before plays, since a completed slot can be started again when its puzzle is
  // requested once more. The later mark wins, so such a slot counts as completed.
  mark("SELECT game, mode, number FROM starts WHERE player = ? AND mode != ? AND number BETWEEN ? AND ?",
       Wire::PuzzleStatus::Started);
  mark("SELECT game, mode, number FROM plays WHERE player = ? AND mode != ? AND number BETWEEN ? AND ?",
       Wire::PuzzleStatus::Completed);
  return statuses;
}

// Takes the highest completed number in the language's block and adds one. For language number 2,
// completed plays 2,000,000 and 2,000,001 lead to 2,000,002; without any, the result is 2,000,000.
// The number moves on only when a play is completed, so an open puzzle is found again.
Slot Plays::NextUnlimited(Wire::PuzzleType game, std::string_view language) const {
  constexpr auto sql = R"(
    SELECT coalesce(max(number) + 1, ?4) FROM plays
    WHERE player = ?1 AND game = ?2 AND mode = ?3 AND number >= ?4 AND number < ?5)";
  int first = LanguageNumber(language) * SeriesLength;
  // The query has an aggregate and no grouping, so it returns one row even if there are no plays,
  // and coalesce keeps that row from being null.
  auto next = database_.Value<int>(sql, player_, game, Mode::Unlimited, first, first + SeriesLength);
  return {game, Mode::Unlimited, next.value()};
}

std::vector<Score> Plays::Scores(Wire::PuzzleType game) const {
  constexpr auto sql = "SELECT won, elapsed FROM plays WHERE player = ? AND game = ? ORDER BY rowid";
  return database_.Rows<Score>(sql, player_, game);
}

// Both tables are needed, because completing a puzzle removes its start.
bool Plays::HasBegunAny() const {
  return Count() > 0 || database_.Value<int>("SELECT 1 FROM starts WHERE player = ?", player_).has_value();
}

int Plays::Count() const {
  return database_.Value<int>("SELECT count(*) FROM plays WHERE player = ?", player_).value();
}

int Plays::Count(Mode mode) const {
  return database_.Value<int>("SELECT count(*) FROM plays WHERE player = ? AND mode = ?", player_, mode).value();
}

// Keeps the unlimited puzzles that players have open: a series' first one, or the one after the last completed.
void Plays::ForgetUnusedPuzzles(Database& database) {
  // Starts and plays are compared by slot without the language, so one player's row keeps the
  // slot's puzzles in all languages. A completed unlimited play 2,000,004 also keeps 2,000,005,
  // which its player gets next. Multiples of the series length are the first puzzles, kept as long
  // as there is a player.
  constexpr auto sql = R"(
    DELETE FROM puzzles
    WHERE (game, mode, number) NOT IN (SELECT game, mode, number FROM starts)
      AND (game, mode, number) NOT IN (SELECT game, mode, number FROM plays)
      AND (game, mode, number) NOT IN (SELECT game, mode, number + 1 FROM plays WHERE mode = ?1)
      AND NOT (mode = ?1 AND number % ?2 = 0 AND EXISTS (SELECT 1 FROM players)))";
  database.Run(sql, Mode::Unlimited, SeriesLength);
}

// A play doesn't store its language, so the join takes it from the puzzle. Three wins in four
// plays give a rate of 75, and no plays give 0 instead of a division by zero.
Wire::DailyPuzzleStatisticsModel Plays::OfAllPlayers(Database& database, Slot slot, const std::string& language) {
  constexpr auto sql = R"(
    SELECT won FROM plays JOIN puzzles ON id = puzzle
    WHERE plays.game = ? AND plays.mode = ? AND plays.number = ? AND language IN ('', ?))";
  auto outcomes = database.Column<int>(sql, slot.Game, slot.Mode, slot.Number, language);
  int played = int(outcomes.size());
  int wins = int(std::ranges::count(outcomes, 1));
  return {.GamesPlayed = played, .Wins = wins, .WinRate = played > 0 ? 100.0 * wins / played : 0};
}

}
