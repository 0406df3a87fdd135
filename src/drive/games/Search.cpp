/*
 * Registers a player that finds hidden words by dragging from the first tile of a word to its
 * last. The wrong move is GiveUp, after which HiddenWords reports zero.
 */
#include "drive/GamePlayer.h"
#include "drive/GiveUp.h"
#include "mirel/games/search/SearchStates.h"

namespace Drive {

namespace {

using namespace Mirel::Search;

SearchPuzzleScene& ScreenIn(Node& scene) { return *scene.FindBelow<SearchPuzzleScene>(); }

int HiddenWords(Node& scene) {
  auto& puzzle = ScreenIn(scene).Puzzle();
  if (puzzle.GaveUp) return 0;
  return int(std::ranges::count(puzzle.PuzzleCorrectWords, false, &SearchCorrectWord::PalavraEncontrada));
}

std::string NameOf(SearchTilePosition tile) { return Mirel::Play::Board::TileName(tile.Linha, tile.Coluna); }

void MarkWord(Play& play, Node& scene) {
  Ref screen = ScreenIn(scene);
  auto isJudged = [&] { return !screen->States.CurrentState<SearchValidateBoardState>(); };
  if (!play.WaitFor(isJudged)) Fail("The selection is never judged.");

  // The word is looked up after the wait, so that one found by the previous drag isn't chosen
  // again. At least one word must still be hidden, as the result is used without a check.
  auto& word = *std::ranges::find(screen->Puzzle().PuzzleCorrectWords, false, &SearchCorrectWord::PalavraEncontrada);
  play.Drag({NameOf(word.FirstTile()), NameOf(word.LastTile())});
  if (!play.WaitFor(isJudged)) Fail("The selection is never judged.");
}

const RegisterGamePlayer Registered{{"search", "SearchPuzzle", HiddenWords, MarkWord, GiveUp}};

}

}
