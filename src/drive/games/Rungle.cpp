/*
 * Registers a player for a puzzle in which each phase changes one letter of a word. Climb picks
 * the tile to change and Slip the one after it, and both type the right letter through
 * TypeRightLetterOn. WordsLeft also reports zero when the game is lost.
 */
#include "drive/GamePlayer.h"
#include "mirel/games/rungle/RungleStates.h"
#include "platform/text/Culture.h"

namespace Drive {

namespace {

using namespace Mirel::Rungle;

RunglePuzzleScene& ScreenIn(Node& scene) { return *scene.FindBelow<RunglePuzzleScene>(); }

int WordsLeft(Node& scene) {
  auto& puzzle = ScreenIn(scene).Puzzle();
  bool lost = puzzle.GaveUp || puzzle.TooManyMistakes() || ScreenIn(scene).TimeMode.Clock->TimeIsUp();
  return lost ? 0 : puzzle.PhaseCount() - puzzle.WordsCompleted;
}

void TypeRightLetterOn(Play& play, Node& scene, int tile) {
  auto& screen = ScreenIn(scene);
  // The clock can run out during the wait, so a lost game ends it too, and the check below then
  // returns without a tap.
  if (!play.WaitFor([&] { return WordsLeft(scene) == 0 || screen.States.CurrentState<RungleTileState>(); }))
    Fail("The board takes no letter.");
  if (WordsLeft(scene) == 0) return;
  play.Tap(Mirel::Play::Board::TileName(tile, 0));
  play.Tap("Key-" + screen.Puzzle().CultureInfo().Upper(screen.Puzzle().FaseAtual().LetraTrocada));
}

void Climb(Play& play, Node& scene) {
  TypeRightLetterOn(play, scene, ScreenIn(scene).Puzzle().FaseAtual().LetraTrocadaIndice);
}

void Slip(Play& play, Node& scene) {
  auto& puzzle = ScreenIn(scene).Puzzle();
  if (!puzzle.IsMistakesMode) return play.Seconds(1);
  // The remainder wraps past the last tile: with 5 tiles and index 4, tile 0 is used.
  TypeRightLetterOn(play, scene, (puzzle.FaseAtual().LetraTrocadaIndice + 1) % puzzle.Tamanho);
}

const RegisterGamePlayer Registered{{"rungle", "RunglePuzzle", WordsLeft, Climb, Slip}};

}

}
