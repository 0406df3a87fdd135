/*
 * Registers a player that solves the board by swapping tiles. ChooseSwipe rates the swaps between
 * misplaced tiles, SwapsToWin plays the best ones on a copy of the puzzle to count them, and Swap
 * drags the best or worst one on the screen. Swap waits for validation before choosing, so that it
 * sees the settled board, and again after the drag.
 */
#include "drive/GamePlayer.h"
#include "mirel/games/hashtag/HashtagStates.h"

namespace Drive {

namespace {

using namespace Mirel::Hashtag;

HashtagPuzzleScene& ScreenIn(Node& scene) { return *scene.FindBelow<HashtagPuzzleScene>(); }

// Returns the first swap that puts the most letters in place, or the fewest if `good` is false.
HashtagSwipe ChooseSwipe(const HashtagPuzzle& puzzle, bool good) {
  std::map<HashtagCell, std::string> wanted;
  for (auto& tile : BuildTiles(puzzle.Words, puzzle.Words)) wanted[tile.Cell()] = tile.Value;

  std::map<int, HashtagSwipe> byGain;
  for (auto& a : puzzle.Tiles)
    for (auto& b : puzzle.Tiles) {
      if (&a == &b || a.IsCorrect() || b.IsCorrect()) continue;
      // The gain is 0, 1 or 2. If a holds R where S belongs, and b holds S where R belongs, the
      // swap puts both right and gains 2.
      int gain = (a.Value == wanted[b.Cell()]) + (b.Value == wanted[a.Cell()]);
      // The first swap found for a gain is kept, and the map is sorted by gain, so its ends are
      // the worst and the best choice. At least two misplaced tiles are needed, or the map stays
      // empty.
      byGain.try_emplace(gain, HashtagSwipe{a.Cell(), b.Cell()});
    }
  return good ? byGain.rbegin()->second : byGain.begin()->second;
}

int SwapsToWin(Node& scene) {
  auto puzzle = ScreenIn(scene).Puzzle();
  int swaps = 0;
  for (; !puzzle.Finished; swaps++) puzzle.SwipeTiles(ChooseSwipe(puzzle, /*good=*/true), /*decreaseMove=*/false);
  return swaps;
}

void Swap(Play& play, Node& scene, bool good) {
  Ref screen = ScreenIn(scene);
  auto hasLanded = [&] { return !screen->States.CurrentState<HashtagValidateBoardState>(); };
  if (!play.WaitFor(hasLanded)) Fail("The tiles don't come to rest.");

  auto [from, to] = ChooseSwipe(screen->Puzzle(), good);
  using Mirel::Play::Board;
  play.Drag({Board::TileName(from.Column, from.Line), Board::TileName(to.Column, to.Line)});
  if (!play.WaitFor(hasLanded)) Fail("The tiles don't come to rest.");
}

const RegisterGamePlayer Registered{{"hashtag", "HashtagPuzzle", SwapsToWin,
                                     [](Play& play, Node& scene) { Swap(play, scene, /*good=*/true); },
                                     [](Play& play, Node& scene) { Swap(play, scene, /*good=*/false); }}};

}

}
