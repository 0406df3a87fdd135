#include "mirel/games/tangle/TangleTutorial.h"

#include "mirel/games/tangle/TangleBoardController.h"
#include "mirel/play/board/Board.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"

namespace Mirel::Tangle {

namespace {

using Steps = std::vector<std::string>;
const Steps ShortestWay{"cord", "card", "ward", "warm"};

// A board of the game's own size, fitted into the picture.
TangleBoardController& AddBoard(Builder& picture, const Steps& steps) {
  TanglePuzzle puzzle;
  puzzle.StartingWord = "cold";
  puzzle.FinishingWord = ShortestWay.back();
  puzzle.OptimalPath = ShortestWay;
  puzzle.WordsAttempted = steps;

  Vec2 size{TangleBoardController::Width, steps.size() < ShortestWay.size() ? 530.f : 615.f};
  auto& frame = Play::Board::In(picture.Child("Sample", {.Grow = 1}));
  frame.SetSize(size);
  auto& board = TangleBoardController::In(frame.AddPiece("Board", {}, size));
  board.Init(puzzle);
  return board;
}

auto Showing(Steps steps) {
  return [steps](Builder picture) { AddBoard(picture, steps); };
}

void ChoosingALetter(Builder picture) {
  auto& board = AddBoard(picture, {});
  board.SelectTile(2);
  Tutorial::PointAt(picture, board.InputTile(2).Owner());
}

void GoingBack(Builder picture) {
  AddBoard(picture, {"gold", "golf"});
  auto row = picture.Row({.Spacing = 12, .Padding = {.Left = 40, .Right = 40, .Bottom = 30}});
  Play::AddTrayButton(row, "restart", TextKey::tangle_button_reset);
  Tutorial::PointAt(picture, Play::AddTrayButton(row, "erase").Here);
}

}

Tutorial::PuzzleOnboardingConfig TangleTutorials() {
  return {
      .Regular =
          {
              {TextKey::tangle_tutorial_step_0, Showing({}), TextKey::tangle_tutorial_old_user_step_0},
              {TextKey::tangle_tutorial_step_1, ChoosingALetter},
              {TextKey::tangle_tutorial_step_2, Showing({"cord"})},
              {TextKey::tangle_tutorial_step_3, Showing({"cord", "card"})},
              {TextKey::tangle_tutorial_step_4, Showing({"cord", "card", "ward"})},
              {TextKey::tangle_tutorial_step_5, GoingBack},
              {TextKey::tangle_tutorial_step_6, Showing(ShortestWay)},
          },
      .Hard =
          {
              {TextKey::hard_mode_tangle_tutorial_step_1, Showing({})},
              {TextKey::hard_mode_tangle_tutorial_step_2, GoingBack},
              {TextKey::hard_mode_tangle_tutorial_step_3, Showing(ShortestWay)},
          },
  };
}

}
