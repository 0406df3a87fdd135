/*
 * Fills the result page of a secret word game. BuildBoard lists the player's attempts by distance,
 * adds the solution if the word wasn't found, and appends the chart of attempts. ShareLines gives
 * the one line of text to share.
 */
#include "mirel/games/secretword/SecretWordGame.h"

#include "mirel/games/secretword/SecretWordGuessItemController.h"
#include "mirel/games/secretword/SecretWordService.h"
#include "mirel/play/completion/AttemptsChart.h"
#include "mirel/play/completion/ResultPage.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::SecretWord {

namespace {

void AddRows(Builder& column, const std::string& theme, std::vector<Wire::SecretWordAttempt> rows) {
  auto panel = AddListPanel(column);
  panel.PlayerText("heading", theme, {.Height = 48}).Owner().Name = "Theme";
  // The rows arrive in the order of play. Sorting puts them in the order of the word list, and
  // rows with equal distances stay in the order of play.
  std::ranges::stable_sort(rows, {}, &Wire::SecretWordAttempt::Distance);
  for (auto& row : rows) SecretWordGuessItemController::Add(panel, row);
}

}

void BuildBoard(const BasePuzzleResult& played, Play::ResultPage& page) {
  // Throws std::bad_cast if the result belongs to another game.
  auto& result = dynamic_cast<const SecretWordResult&>(played);
  auto& puzzle = result.Puzzle();
  // A copy, because the words are changed to their shown spelling and a row may be added, while
  // the result is constant.
  auto rows = result.Play.Attempts;
  for (auto& row : rows) row.Word = puzzle.ShownAs(row.Word);
  if (!result.Vitoria) rows.emplace_back();  // stands for the secret word, which wasn't found
  AddRows(page.Player, puzzle.Tema, rows);
  if (!result.Vitoria) AddRows(page.Solution, puzzle.Tema, {{puzzle.PalavraSecreta.W, 0, DistanceStatus::Correct}});

  Play::AttemptsChart chart{.Title = TextKey::puzzle_complete_guesses,
                            .Wins = result.Stats().JogadasByTentativas.value_or(GamesByCount()),
                            .First = 4,
                            .Last = 8,
                            .OpenBelow = true};
  // Set only after a win, so a lost game marks no column as the new one.
  if (result.Vitoria) chart.JustWon = int(result.Play.Attempts.size());
  Play::AddAttemptsChart(page.Extras, chart);
}

std::vector<std::string> ShareLines(const BasePuzzleResult&) { return {Words(TextKey::share_secret_word_play_text)}; }

}
