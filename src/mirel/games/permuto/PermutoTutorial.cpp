#include "mirel/games/permuto/PermutoTutorial.h"

#include "mirel/games/permuto/PermutoPuzzleScene.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "platform/text/Culture.h"

namespace Mirel::Permuto {

namespace {

using enum WordOrientation;
using Found = std::vector<std::string>;

const std::vector<std::string> WheelLetters = {"t", "a", "e", "m"};
const Slots Team = {0, 2, 1, 3}, Meat = {3, 2, 1, 0};

void AddBoard(Builder& picture, const Found& found, bool isHard = false) {
  PermutoGrid grid{.CorrectWords = {{"team", "team", {0, 0}, Horizontal},
                                    {"tea", "tea", {0, 0}, Vertical},
                                    {"mat", "mat", {3, 0}, Vertical},
                                    {"mate", "mate", {1, 2}, Horizontal}}};
  if (isHard) grid.StackInColumns(Culture::Invariant());
  if (!isHard) grid.CorrectWords.back() = {"ate", "ate", {2, 2}, Horizontal};
  grid.CreateTiles();
  grid.FillOnly(found);
  PermutoBoardController::In(picture.Child("Grid", {.Grow = 1})).DrawBoard(grid, PermutoColors());
}

Builder AddWheel(Builder& parent, const Slots& selection, float scale) {
  constexpr float Side = PermutoLetterPoolController::Side;
  auto square = parent.Child("Room", {.Width = Side * scale, .Height = Side * scale}).Pinned("Wheel", {}, {Side, Side});
  square.Here.Place.SetScale(scale);
  auto& wheel = PermutoLetterPoolController::In(square);
  wheel.Init(WheelLetters, PermutoColors());
  for (int slot : selection) wheel.AddSelectionLine(slot);
  return square;
}

void AddChips(Builder& picture, const Slots& selection) {
  auto& chips =
      PermutoSelectedLettersController::In(picture.Child("Word", {.Height = PermutoSelectedLettersController::Height}));
  chips.Init(PermutoColors());
  for (int slot : selection) chips.AddLetter(WheelLetters[slot]);
}

void BoardAndWheel(Builder picture) {
  AddBoard(picture, {});
  AddWheel(picture, {}, 0.55f);
}

void Sliding(Builder picture) {
  AddChips(picture, Team);
  auto wheel = AddWheel(picture, Team, 0.8f);
  Tutorial::PointAt(picture, wheel.Here.Find<PermutoLetterPoolController>()->GetLetter(Team.back()));
}

void Answer(Builder picture) {
  AddBoard(picture, {"team"});
  Tutorial::AddCenteredRow(picture).Icon("arrow-up", 36, "soft");
  AddChips(picture, Team);
}

void BonusWord(Builder picture) {
  AddChips(picture, Meat);
  Tutorial::AddCenteredRow(picture).Icon("arrow-down", 36, "soft");
  PermutoBonusWordsController::On(AddCornerButton(Tutorial::AddCenteredRow(picture))).Init(1, PermutoColors());
}

void Shuffling(Builder picture) {
  auto wheel = AddWheel(picture, {}, 0.9f);
  Tutorial::PointAt(picture, AddShuffleButton(wheel).Owner());
}

void Solved(Builder picture) { AddBoard(picture, {"team", "tea", "mat", "ate"}); }
void Columns(Builder picture) { AddBoard(picture, {"team"}, /*isHard=*/true); }
void Ordered(Builder picture) { AddBoard(picture, {"mat", "tea", "mate", "team"}, /*isHard=*/true); }

}

Tutorial::PuzzleOnboardingConfig PermutoTutorials() {
  return {
      .Regular =
          {
              {TextKey::permuto_tutorial_step_0, BoardAndWheel},
              {TextKey::permuto_tutorial_step_1, Sliding},
              {TextKey::permuto_tutorial_step_2, Answer},
              {TextKey::permuto_tutorial_step_3, BonusWord},
              {TextKey::permuto_tutorial_step_4, Shuffling},
              {TextKey::permuto_tutorial_step_5, Solved},
          },
      .Hard =
          {
              {TextKey::hard_mode_permuto_tutorial_step_1, Columns},
              {TextKey::hard_mode_permuto_tutorial_step_2, Ordered},
          },
  };
}

}
