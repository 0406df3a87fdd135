/*
 * Supplies the parts of the completion screen that are special to this game: the two ladders, the
 * lines to share and the bonus for a short path. Each entry point gets the general result and
 * takes the puzzle from it with PuzzleOf. The lengths and ladders compare the player's
 * WordsAttempted with OptimalPath.
 */
#include "mirel/games/tangle/TangleGame.h"

#include <fmt/ranges.h>

#include "mirel/games/tangle/TangleLines.h"
#include "mirel/games/tangle/TangleService.h"
#include "mirel/play/completion/ResultPage.h"
#include "mirel/play/completion/ShareText.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Tangle {

namespace {

const TanglePuzzle& PuzzleOf(const BasePuzzleResult& result) {
  // The cast is to a reference, so the result of another game throws std::bad_cast.
  return dynamic_cast<const TangleResult&>(result).Puzzle();
}

void AddPathLength(Builder& row, std::string name, TextKey title, std::size_t steps) {
  // No width of its own and an equal share of the rest make both cards equally wide, however long
  // their titles are.
  auto card = row.Panel("card", {.Width = 0, .Grow = 1, .Padding = Margins::Of(8, 10)});
  card.Text("title", std::to_string(steps), {.Color = "tangle-text"}).Owner().Name = std::move(name);
  card.Text("small", title);
}

}

void BuildBoard(const BasePuzzleResult& result, Play::ResultPage& page) {
  auto& puzzle = PuzzleOf(result);
  // The path lengths are shown only right after playing, but the ladders below are built in any
  // case.
  if (page.JustPlayed) {
    auto row = page.Summary.Row({.Spacing = 12});
    AddPathLength(row, "PlayerPath", TextKey::puzzle_complete_tangle_your_path_v50, puzzle.WordsAttempted.size());
    AddPathLength(row, "OptimalPath", TextKey::puzzle_complete_tangle_suggested_path_v50, puzzle.OptimalPath.size());
  }
  AddLadder(page.Player, Play::ResultPage::Width, puzzle, puzzle.WordsAttempted, /*withGoal=*/true);
  AddLadder(page.Solution, Play::ResultPage::Width, puzzle, puzzle.OptimalPath, /*withGoal=*/true);
  page.SolutionButton = TextKey::puzzle_complete_tangle_suggested_path_button;
}

std::vector<std::string> ShareLines(const BasePuzzleResult& result) {
  using namespace Play::Emoji;
  auto& puzzle = PuzzleOf(result);
  std::vector<std::string> lines{Filled(TextKey::share_tangle_solved_text, puzzle.AttemptNumber())};
  for (auto& rung : RungsOf(puzzle, puzzle.WordsAttempted)) {
    auto square = [&](const Rung::Letter& letter) {
      // The word with number 0 is orange throughout, as the player didn't choose it. In later
      // words a letter is green if it is correct, so right, wrong, right gives green, white,
      // green. The words themselves aren't given away.
      return rung.Number == 0 ? Orange : letter.Correct ? Green : White;
    };
    lines.push_back(fmt::format("{}", fmt::join(rung.Letters | std::views::transform(square), " ")));
  }
  // An empty line sets the squares apart from whatever follows them.
  lines.emplace_back();
  return lines;
}

Play::ResultBonus BonusOf(const BasePuzzleResult& result, const Play::BonusTerms& terms) {
  auto& puzzle = PuzzleOf(result);
  // The path must be strictly shorter: 4 words against 5 earn the bonus, but 5 against 5 don't.
  if (!result.Vitoria || puzzle.WordsAttempted.size() >= puzzle.OptimalPath.size()) return {};

  auto xp = Play::XpAmount(terms.Xp);
  return {.Line = Filled(TextKey::puzzle_complete_tangle_best_path_found, xp),
          .OverlayLine = Filled(TextKey::xp_shorter_path, xp)};
}

}
