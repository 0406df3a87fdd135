#include "mirel/games/connected/ConnectedTutorial.h"

#include "mirel/games/connected/ConnectedBoardController.h"
#include "mirel/games/connected/ConnectedGroupView.h"
#include "mirel/games/connected/SmallConnected.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"

namespace Mirel::Connected {

namespace {

constexpr int Keel = 4, Mast = 5, Deck = 6, Rudder = 7, Bridge = 9;

ConnectedPuzzle WithFound(const std::vector<int>& groups) {
  auto puzzle = SmallConnected();
  puzzle.InitResult(groups);
  return puzzle;
}

ConnectedBoardController& AddBoard(Builder& picture, ConnectedPuzzle puzzle, const std::vector<int>& chosen = {}) {
  for (int index : chosen) puzzle.SelectWord(index);
  auto& board = ConnectedBoardController::In(picture.Child("Cards", {.Grow = 1}));
  board.CreateBoard(puzzle);
  return board;
}

void Begun(Builder picture) { AddBoard(picture, SmallConnected()); }
void Solved(Builder picture) { AddBoard(picture, WithFound({2, 1, 3, 4})); }
void Ambiguous(Builder picture) { AddBoard(picture, SmallConnected(), {Keel, Mast, Deck, Bridge}); }

void Choosing(Builder picture) {
  auto& board = AddBoard(picture, SmallConnected(), {Keel, Mast, Deck, Rudder});
  Tutorial::PointAt(picture, board.TileOf(Rudder).Owner());
}

void Mistake(Builder picture) {
  Play::MistakesView::Add(picture).Show(TextKey::connected_mistakes, /*made=*/1, /*allowed=*/4);
  auto& board = AddBoard(picture, SmallConnected());
  for (int index : {Keel, Mast, Deck, Bridge}) board.TileOf(index).ShowWrong();
}

void Help(Builder picture) {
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
