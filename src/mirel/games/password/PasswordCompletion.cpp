/*
 * Builds the result page and the share text for a finished puzzle. BuildBoard draws the player's
 * guesses, adds the answer on its own board after a loss, and appends the chart of past games.
 * ShareLines turns the same guesses into rows of coloured squares. Both read the marks from the
 * puzzle inside the result, so the guesses must have been replayed into it first.
 */
#include "mirel/games/password/PasswordGame.h"

#include <fmt/ranges.h>

#include "mirel/games/password/PasswordBoardController.h"
#include "mirel/games/password/PasswordService.h"
#include "mirel/play/completion/AttemptsChart.h"
#include "mirel/play/completion/ResultPage.h"
#include "mirel/play/completion/ShareText.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Password {

namespace {

constexpr float PictureScale = 0.8f;

PasswordBoardController& AddBoard(Builder& column, int rows) {
  // A board of six rows gets 0.8 of the height that six rows normally have.
  return PasswordBoardController::In(
      column.Child("Board", {.Height = PictureScale * PasswordBoardController::HeightOf(rows)}));
}

// Returns the answer as a guess. It has its accents if it is then as long as a guess.
PasswordAttemptResult Answer(const PasswordPuzzle& puzzle) {
  Letters shown(puzzle.DisplayWord);
  if (shown.Count() != puzzle.Length()) shown = puzzle.CorrectWord();
  // Comparing the word with itself marks all its letters as correct.
  return GetWordValidationResult(shown, shown);
}

}

void BuildBoard(const BasePuzzleResult& played, Play::ResultPage& page) {
  auto& result = dynamic_cast<const PasswordResult&>(played);
  auto& puzzle = result.Puzzle();
  // This is a copy, so replacing the last guess below does not change the puzzle.
  auto guesses = puzzle.AttemptResults();
  Play::AttemptsChart chart{.Title = TextKey::puzzle_complete_guesses,
                            .Wins = result.Stats().JogadasByTentativas.value_or(GamesByCount()),
                            .Last = PasswordPuzzle::BaseLastAttemptsNumber + 1};
  if (result.Vitoria) {
    // A win means that the last guess is the answer, so there is a last element to replace, and
    // the row can show the accents.
    guesses.back() = Answer(puzzle);
    chart.JustWon = puzzle.AttemptNumber();
  } else {
    AddBoard(page.Solution, 1).DrawGuesses(std::array{Answer(puzzle)}, puzzle.CultureInfo(), std::nullopt);
  }
  // A player who gave up at once has no guesses and gets no board here.
  if (!guesses.empty()) AddBoard(page.Player, puzzle.AttemptNumber()).DrawGuesses(guesses, puzzle.CultureInfo());
  Play::AddAttemptsChart(page.Extras, chart);
}

std::vector<std::string> ShareLines(const BasePuzzleResult& played) {
  // Indexed by the number of the letter's mark, so the order must match LetterValidationState.
  static constexpr const char* squares[] = {Play::Emoji::Black, Play::Emoji::Orange, Play::Emoji::Green};
  auto square = [](const LetterValidationResult& letter) { return squares[int(letter.State)]; };

  auto& puzzle = dynamic_cast<const PasswordResult&>(played).Puzzle();
  // The second number is the base count, so a win on a bought seventh guess reads 7/6.
  std::vector lines{fmt::format("{}/{}", puzzle.AttemptNumber(), PasswordPuzzle::BaseLastAttemptsNumber)};
  for (auto& guess : puzzle.AttemptResults())
    lines.push_back(fmt::format("{}", fmt::join(guess.LetterStates | std::views::transform(square), " ")));
  lines.emplace_back();
  return lines;
}

}
