/*
 * Fills the result page of a crossword and supplies the text for sharing. BuildBoard draws the
 * player's grid with the letters of the entries they had right, then lists the clues, and if the
 * puzzle wasn't won it adds a board with the solution. The letters are changed in copies of the
 * grid, so the result itself stays as it is.
 */
#include "mirel/games/crossword/CrosswordGame.h"

#include "mirel/games/crossword/BoardController.h"
#include "mirel/games/crossword/CrosswordService.h"
#include "mirel/games/crossword/HintController.h"
#include "mirel/play/completion/ResultPage.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"
#include "pelto/util/Lists.h"

namespace Mirel::Crossword {

namespace {

const CrosswordGrid& GridOf(const BasePuzzleResult& result) {
  return dynamic_cast<const CrosswordPuzzle&>(*result.BasePuzzle);
}

// The two sizes have result types of their own. The pointer cast tests for the mini, and the
// reference cast then throws std::bad_cast if the result is of neither type.
const Wire::PlayerCrosswordPlay& PlayOf(const BasePuzzleResult& result) {
  if (auto* mini = dynamic_cast<const CrosswordMiniService::Result*>(&result)) return mini->Play;
  return dynamic_cast<const CrosswordTraditionalService::Result&>(result).Play;
}

// Clears all the letters, then fills in the shown entries. A tile at a crossing gets its letter if
// either of its entries is shown, so an entry that isn't shown can still have some letters.
CrosswordGrid WithAnswers(CrosswordGrid grid, const std::function<bool(const Cifra&)>& isShown) {
  for (auto& tile : grid.Tiles) {
    tile.AssignedLetter.clear();
    tile.Validated = false;
  }
  for (auto& cifra : grid.Cifras | std::views::filter(isShown))
    for (int index = 0; index < cifra.Length(); index++) {
      auto& tile = grid.TileOf(cifra, index);
      tile.AssignedLetter = tile.CorrectLetter;
    }
  return grid;
}

void AddBoard(Builder& column, const CrosswordGrid& grid) {
  constexpr float HighestRow = 84;
  // Rows are at most 84 high, so a grid of three rows takes 252, and a tall grid is held to the
  // page's width.
  float height = std::min(Play::ResultPage::Width, HighestRow * float(grid.Height));
  BoardController::In(column.Child("Board", {.Height = height})).CreateBoard(grid);
}

void AddClues(Builder& column, const CrosswordGrid& grid) {
  auto card = column.Panel("card", {.Spacing = 10, .Padding = Margins::All(20)}).Named("Clues");
  for (auto& cifra : grid.Cifras) {
    auto row = card.Row({.Spacing = 10, .Stretch = false});
    row.Text("small", NameOfCifra(grid, cifra), {.Color = "brand", .Width = 100});
    row.PlayerText("plain", cifra.Hint, {.Grow = 1});
  }
}

}

void BuildBoard(const BasePuzzleResult& result, Play::ResultPage& page) {
  auto& grid = GridOf(result);
  auto& right = PlayOf(result).Cifras;
  // After a win every entry counts as right, whatever the play lists. The comparison uses CifraId,
  // because Id is random by default and wouldn't match across objects.
  auto wasRight = [&](const Cifra& cifra) { return result.Vitoria || std::ranges::count(right, cifra.CifraId) > 0; };
  AddBoard(page.Player, WithAnswers(grid, wasRight));
  AddClues(page.Extras, grid);
  if (result.Vitoria) return;

  // A second copy is needed, because revealing changes the tiles.
  auto solution = grid;
  for (auto& tile : solution.Tiles) tile.Reveal();
  AddBoard(page.Solution, solution);
}

std::vector<std::string> ShareLines(const BasePuzzleResult& result) {
  auto& cifra = RandomElement(GridOf(result).Cifras);
  return {Filled(TextKey::share_crossword_cifra_text, fmt::format("\"{}\"", cifra.Hint))};
}

}
