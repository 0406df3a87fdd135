/*
 * Builds the boards of the result page from the expressions of the puzzle, each on a small board
 * of its own with two rows. The player's board marks a word as revealed according to the saved
 * answers. A lost game gets a second set with every word revealed.
 */
#include "mirel/games/wordchain/WordChainGame.h"

#include "mirel/games/wordchain/WordChainBoardController.h"
#include "mirel/games/wordchain/WordChainService.h"
#include "mirel/play/completion/ResultPage.h"
#include "pelto/text/TextKeys.h"
#include "platform/text/Letters.h"

namespace Mirel::WordChain {

// A part of an expression may be longer than the word in the puzzle, such as "casa de".
static int TilesInRow(const WordChainPuzzle& puzzle) {
  // One width serves all the boards, so their tiles line up. It is never below the minimum of
  // `WordMaxLength`, which is 8.
  int tiles = puzzle.WordMaxLength();
  for (auto& [firstPart, secondPart] : puzzle.ExpressionsList)
    tiles = std::max({tiles, Letters(firstPart).Count(), Letters(secondPart).Count()});
  return tiles;
}

static void AddExpressions(Builder& place, const WordChainPuzzle& puzzle, const std::function<bool(int)>& isSolved) {
  auto column = place.Column({.Spacing = 20}).Named("Expressions");
  int width = TilesInRow(puzzle);
  for (int first = 0; auto& expression : puzzle.ExpressionsList) {
    std::array pair{expression.GetWordChainWord(/*firstPart=*/true, width, puzzle.CultureInfo()),
                    expression.GetWordChainWord(/*firstPart=*/false, width, puzzle.CultureInfo())};
    for (auto& word : pair) {
      // Neighbouring expressions share a word: expression 0 has words 0 and 1, and expression 1
      // has words 1 and 2. A missed word thus appears as missed on both boards.
      word.Revealed = isSolved(first + word.WordIndex);
      word.UnavailableLettersDisabled = true;
      for (auto& tile : word.Tiles) tile.IsRevealed = word.Revealed;
    }
    WordChainBoardController::In(column.Child("Expression", {.Height = 88})).CreateBoard(pair);
    first++;
  }
}

void BuildBoard(const BasePuzzleResult& played, Play::ResultPage& page) {
  auto& result = dynamic_cast<const WordChainResult&>(played);
  auto& answers = result.Play.Respostas;
  // The list of answers may be shorter than the chain; a word without an entry counts as missed.
  AddExpressions(page.Player, result.Puzzle(),
                 [&](int word) { return word < std::ssize(answers) && answers[word].Revealed; });
  if (!result.Vitoria) AddExpressions(page.Solution, result.Puzzle(), [](int) { return true; });
}

std::vector<std::string> ShareLines(const BasePuzzleResult&) { return {Words(TextKey::share_wordchain_play_text)}; }

}
