/*
 * Gives up with three taps, as a player would, and waits until the puzzle itself has noted it.
 */
#include "drive/GiveUp.h"

#include "mirel/play/scene/BasePuzzleScene.h"

namespace Drive {

void GiveUp(Play& play, Node& scene) {
  auto puzzle = scene.FindBelow<Mirel::Play::BasePuzzleScene>()->SceneData().Puzzle;
  play.Tap("Back");
  play.Tap("GiveUp");
  play.Tap("Ok");
  if (!play.WaitFor([&] { return puzzle->GaveUp; })) Fail("It wasn't given up.");
}

}
