/*
 * Carries out the steps that tests of games share, from registering to completing a day's Sudoku.
 * A puzzle goes from Fetch to Solution, which makes a finished play of it, and Complete wraps that
 * with Ending and sends it.
 */
#include "tests/server/Playing.h"

namespace Server {

Guest Playing::NewPlayer() {
  Guest guest(Server);
  guest.Token = guest.Ask<Wire::PlayerRegisterModel>(MirelApiEndpoint.PlayerRegister).Token;
  return guest;
}

Wire::PlayerLoginModel Playing::Login() {
  return Player.Ask<Wire::PlayerLoginModel>(MirelApiEndpoint.PlayerLogin, {{"dataDoPlayer", Date(Today)}});
}

Wire::SudokuModel Playing::Fetch(int day, Difficulty difficulty) {
  return Player.Ask<Wire::SudokuModel>(MirelApiEndpoint.Sudoku.Get, Choice(day, difficulty));
}

Wire::PlayerSudokuPlay Playing::Solution(const Wire::SudokuModel& puzzle) const {
  Wire::PlayerSudokuPlay play;
  play.Puzzle = puzzle.Id;
  play.Assinatura = puzzle.Assinatura;
  // The play is dated today even if the puzzle belongs to another day, so a past day's puzzle can
  // be completed late.
  play.Date = play.DataDoPlayer = DateTimeOffset::Parse(Date(Today)).value();
  play.Elapsed = TimeSpan(0, 5, 0);
  play.NumerosPreenchidos = 40;
  play.LimiteDeErros = 3;
  // The puzzle brings its own solution: each cell is sent back with its SymbolIndex and so agrees
  // with it everywhere.
  for (const auto& cell : puzzle.Cells) play.Cells.push_back({cell.X, cell.Y, cell.SymbolIndex});
  return play;
}

Json Playing::Ending(const Wire::PlayerSudokuPlay& play) {
  return {{"result", NodraConverter().ToNodra(play)}, {"difficulty", 1}};
}

Wire::PlayerSudokuCompleteDailyResult Playing::Complete(const Wire::PlayerSudokuPlay& play) {
  return Player.Ask<Wire::PlayerSudokuCompleteDailyResult>(MirelApiEndpoint.Sudoku.Complete, Ending(play));
}

}
