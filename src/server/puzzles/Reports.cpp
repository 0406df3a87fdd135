/*
 * Stores players' complaints about puzzles.
 */
#include "server/puzzles/Reports.h"

#include "server/store/Database.h"

namespace Server {

// The puzzle is no foreign key, so a report outlasts it, but is deleted with its player.
const char* const Reports::Tables = R"(
  CREATE TABLE IF NOT EXISTS reports (
    player TEXT REFERENCES players ON DELETE CASCADE,
    puzzle TEXT,
    feedback TEXT,
    game INTEGER,
    mode INTEGER,
    puzzle_date TEXT,
    player_data TEXT,
    received TEXT,
    PRIMARY KEY (player, puzzle, feedback));)";

// A repeat leaves the first row and its time unchanged, while different feedback about the same
// puzzle gets its own row.
void Reports::Add(const Report& report, DateTime now) {
  constexpr auto sql = R"(
    INSERT OR IGNORE INTO reports (player, puzzle, feedback, game, mode, puzzle_date, player_data, received)
    VALUES (?, ?, ?, ?, ?, ?, ?, ?))";
  database_.Run(sql, player_, report.PuzzleId, report.Feedback, report.GameModeType, report.GameModeCategory,
                report.PuzzleDate.Date(), report.PlayerData, now);
}

}
