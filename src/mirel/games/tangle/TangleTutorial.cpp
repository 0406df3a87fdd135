/*
 * Supplies the tutorial pages and draws their pictures with the real board. Each picture builds a
 * small puzzle from sample words in AddBoard, with the first steps already taken, and some add a
 * pointing hand or buttons. The puzzles are for show: no word is attempted, so no dictionary is
 * loaded.
 */
#include "mirel/games/tangle/TangleGame.h"

#include "mirel/games/tangle/TangleBoardController.h"
#include "mirel/play/board/Board.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/widgets/tutorial/Samples.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/text/TextKeys.h"
#include "platform/text/Letters.h"

namespace Mirel::Tangle {

namespace {

using Steps = std::vector<std::string>;
// The number of steps from the sample's starting word to its finishing word, so the list needs at
// least 5 words.
constexpr int WholeWay = 4;

Tutorial::Samples Samples() { return Tutorial::Samples("Ladder"); }

Steps FirstSteps(int count) {
  auto words = Samples().List("Words");
  // The word at index 0 is the starting word and is skipped: a count of 2 gives the words at 1 and
  // 2.
  return {words.begin() + 1, words.begin() + 1 + count};
}

TangleBoardController& AddBoard(Builder& picture, const Steps& steps) {
  TanglePuzzle puzzle;
  puzzle.Language = Samples().Language;
  puzzle.StartingWord = Samples().Text("Words");
  puzzle.FinishingWord = FirstSteps(WholeWay).back();
  // Both words are set above, since StepsOver compares with them.
  puzzle.OptimalPath = puzzle.StepsOver(FirstSteps(WholeWay));
  puzzle.WordsAttempted = puzzle.StepsOver(steps);

  // With all 4 steps taken the board gets 615 of height instead of 530.
  Vec2 size{TangleBoardController::Width, steps.size() < WholeWay ? 530.f : 615.f};
  auto& frame = Play::Board::In(picture.Child("Sample", {.Grow = 1}));
  frame.SetSize(size);
  auto& board = TangleBoardController::In(frame.AddPiece("Board", {}, size));
  board.Init(puzzle);
  return board;
}

auto Showing(int steps) {
  // The count is captured by value, as the picture is drawn after this function has returned.
  return [steps](Builder picture) { AddBoard(picture, FirstSteps(steps)); };
}

void ChoosingALetter(Builder picture) {
  auto& board = AddBoard(picture, {});
  Letters start = Samples().Text("Words");
  // The first place where the starting word and the first step differ: 3 for "card" and "cart".
  // The tile pointed at is thus the one that the next page shows as changed.
  int changing = int(std::ranges::mismatch(start, Letters(FirstSteps(1).front())).in1 - start.begin());
  board.SelectTile(changing);
  Tutorial::PointAt(picture, board.InputTile(changing).Owner());
}

void GoingBack(Builder picture) {
  // The detour is used as steps straight after the starting word, so unlike "Words" the list must
  // not begin with it.
  AddBoard(picture, Samples().List("Detour"));
  auto row = picture.Row({.Spacing = 12, .Padding = {.Left = 40, .Right = 40, .Bottom = 30}});
  Play::AddTrayButton(row, "restart", TextKey::tangle_button_reset);
  // Both buttons are shown, but the pointer is for the erase button.
  Tutorial::PointAt(picture, Play::AddTrayButton(row, "erase").Here);
}

}

// Regular pages follow the sample from no steps to the finished way. The hard ones show just the
// start, going back and the end.
Tutorial::PuzzleOnboardingConfig TangleTutorials() {
  return {
      .Regular =
          {
              {TextKey::tangle_tutorial_step_0, Showing(/*steps=*/0), TextKey::tangle_tutorial_old_user_step_0},
              {TextKey::tangle_tutorial_step_1, ChoosingALetter},
              {TextKey::tangle_tutorial_step_2, Showing(/*steps=*/1)},
              {TextKey::tangle_tutorial_step_3, Showing(/*steps=*/2)},
              {TextKey::tangle_tutorial_step_4, Showing(/*steps=*/3)},
              {TextKey::tangle_tutorial_step_5, GoingBack},
              {TextKey::tangle_tutorial_step_6, Showing(WholeWay)},
          },
      .Hard =
          {
              {TextKey::hard_mode_tangle_tutorial_step_1, Showing(/*steps=*/0)},
              {TextKey::hard_mode_tangle_tutorial_step_2, GoingBack},
              {TextKey::hard_mode_tangle_tutorial_step_3, Showing(WholeWay)},
          },
  };
}

}
