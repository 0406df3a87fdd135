/*
 * Registers a player that forms words by dragging over the letters of a wheel. SlideOverAnswer
 * waits until the wheel takes input, picks the first correct word that isn't filled, drags over
 * its letters and checks that the word was taken. The wrong move is GiveUp.
 */
#include "drive/GamePlayer.h"
#include "drive/GiveUp.h"
#include "mirel/games/permuto/PermutoStates.h"

namespace Drive {

namespace {

using namespace Mirel::Permuto;

PermutoPuzzleScene& ScreenIn(Node& scene) { return *scene.FindBelow<PermutoPuzzleScene>(); }

int WordsLeft(Node& scene) {
  auto& puzzle = ScreenIn(scene).Puzzle();
  return puzzle.GaveUp ? 0 : int(puzzle.CorrectWords.size() - puzzle.FilledWords().size());
}

// If the player has bought a letter, its tile must be chosen first.
void AwaitWheel(Play& play, PermutoPuzzleScene& screen) {
  auto isChoosing = [&] { return screen.States.CurrentState<PermutoPowerUpRevealTileState>() != nullptr; };
  if (!play.WaitFor([&] { return isChoosing() || screen.States.CurrentState<PermutoSelectFirstLetterState>(); }))
    Fail("The wheel takes no word.");
  if (!isChoosing()) return;
  auto [x, y] = std::ranges::find(screen.Puzzle().Tiles, false, &PermutoTile::Filled)->Position;
  play.Tap(Mirel::Play::Board::TileName(x, y));
}

void SlideOverAnswer(Play& play, Node& scene) {
  auto& screen = ScreenIn(scene);
  auto& puzzle = screen.Puzzle();
  AwaitWheel(play, screen);
  auto isOpen = [&](auto& word) { return !puzzle.Filled(word); };
  auto answer = std::ranges::find_if(puzzle.CorrectWords, isOpen);
  // The search comes after AwaitWheel, because the tile tapped there may have filled the last open
  // word. Then there is nothing left to drag.
  if (answer == puzzle.CorrectWords.end()) return;

  std::vector<std::string> path;
  // A word that can't be spelled with the letters of the wheel makes value() throw, so no partial
  // path is dragged.
  auto slots = puzzle.Spell(answer->NormalizedWord).value();
  for (int slot : slots) path.push_back(PermutoLetterPoolController::LetterName(slot));
  play.Drag(path);
  // The puzzle is asked afresh on each check, so the wait ends as soon as the word is filled.
  if (!play.WaitFor([&] { return !isOpen(*answer); }, /*seconds=*/1)) Fail("\"{}\" wasn't taken.", answer->Word);
}

const RegisterGamePlayer Registered{{"permuto", "PermutoPuzzle", WordsLeft, SlideOverAnswer, GiveUp}};

}

}
