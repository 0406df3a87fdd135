/*
 * Draws the pictures of the Connected tutorial with the game's own board, group names and mistakes
 * views. The picture functions start from Sample, a small puzzle, bring it to the state that their
 * step explains, and give it to AddBoard. ConnectedTutorials pairs these functions with their
 * texts for the regular and the hard mode.
 */
#include "mirel/games/connected/ConnectedGame.h"

#include "mirel/games/connected/ConnectedBoardController.h"
#include "mirel/games/connected/ConnectedGroupView.h"
#include "mirel/games/connected/SmallConnected.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/widgets/tutorial/Samples.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Connected {

namespace {

// The words of the second group, and a wrong selection with a word of the third group that would also fit.
const std::vector<int> Belonging{4, 5, 6, 7}, Misled{4, 5, 6, 9};

ConnectedPuzzle Sample() {
  Tutorial::Samples samples("Connected");
  return SmallConnected(
      {samples.List("Group1"), samples.List("Group2"), samples.List("Group3"), samples.List("Group4")});
}

ConnectedPuzzle WithFound(const std::vector<int>& groups) {
  auto puzzle = Sample();
  puzzle.InitResult(groups);
  return puzzle;
}

// The puzzle is taken by value, so the selections stay in this copy. They are made before
// CreateBoard, so that the tiles are drawn as chosen from the start.
ConnectedBoardController& AddBoard(Builder& picture, ConnectedPuzzle puzzle, const std::vector<int>& chosen = {}) {
  for (int index : chosen) puzzle.SelectWord(index);
  auto& board = ConnectedBoardController::In(picture.Child("Cards", {.Grow = 1}));
  board.CreateBoard(puzzle);
  return board;
}

void Begun(Builder picture) { AddBoard(picture, Sample()); }
void Solved(Builder picture) { AddBoard(picture, WithFound({2, 1, 3, 4})); }
void Ambiguous(Builder picture) { AddBoard(picture, Sample(), Misled); }

void Choosing(Builder picture) {
  auto& board = AddBoard(picture, Sample(), Belonging);
  Tutorial::PointAt(picture, board.TileOf(Belonging.back()).Owner());
}

// Marks the tiles directly, without an attempt on the puzzle, so the count of one mistake is
// passed by hand.
void Mistake(Builder picture) {
  Play::MistakesView::Add(picture).Show(TextKey::connected_mistakes, /*made=*/1, /*allowed=*/4);
  auto& board = AddBoard(picture, Sample());
  for (int index : Misled) board.TileOf(index).ShowWrong();
}

void Help(Builder picture) {
  // With groups 1, 3 and 4 found, group 2 is the one left for both hints to act on. The random
  // engine below has its default seed, so it gives the same numbers each time.
  auto puzzle = WithFound({1, 3, 4});
  std::mt19937 random;
  puzzle.PowerUpShowGroup(random);
  puzzle.PowerUpShowWordConnections(random);
  AddBoard(picture, puzzle);
  ConnectedGroupsContainerController::Add(picture).UpdateGroupNames(puzzle.AllGroups());
}

}

Tutorial::PuzzleOnboardingConfig ConnectedTutorials() {
  return {
      .Regular =
          {
              {TextKey::connected_tutorial_step_0, Begun},
              {TextKey::connected_tutorial_step_1, Choosing},
              {TextKey::connected_tutorial_step_2, [](Builder picture) { AddBoard(picture, WithFound({2})); }},
              {TextKey::connected_tutorial_step_3, Mistake},
              {TextKey::connected_tutorial_step_5, Help},
              {TextKey::connected_tutorial_step_6, Solved},
          },
      .Hard =
          {
              {TextKey::hard_mode_connected_tutorial_step_1, Begun},
              {TextKey::connected_tutorial_step_4, Ambiguous},
              {TextKey::hard_mode_connected_tutorial_step_2, Solved},
          },
  };
}

}
