/*
 * Gives a test a running server with one registered player, and short ways to fetch and win a
 * day's Sudoku.
 */
#pragma once
#include "tests/server/Guest.h"
#include "wire/Login.h"
#include "wire/puzzle/Sudoku.h"

namespace Server {

using Wire::MirelApiEndpoint;

// A running server and a player who has an account there. Days are those of December 2026.
struct Playing : WithServer {
  // The values are sent as they are: Choice(10, Hard) asks for difficulty "2".
  enum Difficulty { Regular = 1, Hard = 2 };

  // The body runs after the members are made, so Today already has its value here, and the player
  // has registered before the date is set.
  Playing() { Server.SetDate({2026, 12, Today}); }

  // The day is padded to two digits: 5 gives 2026-12-05T00:00:00-03:00.
  static std::string Date(int day) { return fmt::format("2026-12-{:02}T00:00:00-03:00", day); }
  static Json Choice(int day, Difficulty difficulty) {
    return {{"date", Date(day)}, {"difficulty", std::to_string(difficulty)}};
  }

  Guest NewPlayer();
  Wire::PlayerLoginModel Login();
  int Coins() { return Player.Ask<Wire::WalletModel>(MirelApiEndpoint.PlayerGetWallet).ValorConsolidado; }

  Wire::SudokuModel Fetch(int day, Difficulty = Regular);
  Wire::PlayerSudokuPlay Solution(const Wire::SudokuModel&) const;
  static Json Ending(const Wire::PlayerSudokuPlay&);
  Wire::PlayerSudokuCompleteDailyResult Complete(const Wire::PlayerSudokuPlay&);
  Wire::PlayerSudokuCompleteDailyResult Win(int day, Difficulty difficulty = Regular) {
    return Complete(Solution(Fetch(day, difficulty)));
  }

  PuzzleServer Server{Settings};
  // Started between the server and the player, because the player registers while the members are
  // being made. The order of these declarations must stay.
  bool Started = Server.Start();
  Guest Player = NewPlayer();
  int Today = 10;
};

}
