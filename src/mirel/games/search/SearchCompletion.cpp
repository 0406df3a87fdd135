/*
 * Fills the completion page of a Search with boards and supplies the text for sharing. Both
 * functions expect a SearchResult, and the reference cast throws std::bad_cast for the result of
 * another game.
 */
#include "mirel/games/search/SearchGame.h"

#include "mirel/games/search/SearchBoardController.h"
#include "mirel/games/search/SearchService.h"
#include "mirel/play/completion/ResultPage.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Search {

static SearchBoardController& AddBoard(Builder& column) {
  return SearchBoardController::In(column.Child("Board", {.Height = 620}));
}

void BuildBoard(const BasePuzzleResult& played, Play::ResultPage& page) {
  auto& puzzle = dynamic_cast<const SearchResult&>(played).Puzzle();
  // After a victory one board is enough, as DrawSolution keeps the colours of the found words.
  // Otherwise the player's board and the full solution are drawn separately.
  if (played.Vitoria) return AddBoard(page.Player).DrawSolution(puzzle);

  AddBoard(page.Player).DrawBoard(puzzle);
  AddBoard(page.Solution).DrawSolution(puzzle);
}

std::vector<std::string> ShareLines(const BasePuzzleResult& played) {
  auto& puzzle = dynamic_cast<const SearchResult&>(played).Puzzle();
  if (!puzzle.IsDailyRegularOrHard()) return {};
  return {Filled(TextKey::share_search_today_topic, puzzle.Theme)};
}

}
