/*
 * Registers one way of playing for both crossword and mini, which use the same scene and puzzle
 * types. A right move enters a single correct letter, and the wrong move is GiveUp.
 */
#include "drive/GamePlayer.h"
#include "drive/GiveUp.h"
#include "mirel/games/crossword/CrosswordPuzzleScene.h"

namespace Drive {

namespace {

using namespace Mirel::Crossword;

const CrosswordPuzzle& PuzzleIn(Node& scene) { return scene.FindBelow<CrosswordPuzzleScene>()->Puzzle(); }

int LettersLeft(Node& scene) {
  auto& puzzle = PuzzleIn(scene);
  return puzzle.GaveUp ? 0 : int(std::ranges::count(puzzle.Tiles, false, &Tile::CorrectlyAssigned));
}

void EnterRightLetter(Play& play, Node& scene) {
  auto& puzzle = PuzzleIn(scene);
  // A tile that is already right needs no letter, so the first one that isn't is tapped instead.
  // The search needs such a tile to exist, which holds while LettersLeft is above zero.
  if (puzzle.SelectedTile().CorrectlyAssigned()) {
    auto [x, y] = std::ranges::find(puzzle.Tiles, false, &Tile::CorrectlyAssigned)->Coordinates;
    play.Tap(Mirel::Play::Board::TileName(x, y));
  }
  play.Tap("Key-" + puzzle.SelectedTile().CorrectLetter);
}

const RegisterGamePlayer Traditional{{"crossword", "CrosswordPuzzle", LettersLeft, EnterRightLetter, GiveUp}};
const RegisterGamePlayer Mini{{"mini", "CrosswordPuzzle", LettersLeft, EnterRightLetter, GiveUp}};

}

}
