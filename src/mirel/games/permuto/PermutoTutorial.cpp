/*
 * Draws the pictures of the Permuto tutorial with the real controllers of the game, but fills them
 * with sample words instead of a running puzzle. PermutoTutorials() pairs a text with a function
 * that draws into the Builder it is given, in one list for regular and one for hard puzzles. The
 * wheel, the chips and the board take their words from the same samples, so they agree as long as
 * the samples fit the layout that is fixed here.
 */
#include "mirel/games/permuto/PermutoGame.h"

#include "mirel/games/permuto/PermutoPuzzleScene.h"
#include "mirel/widgets/tutorial/Samples.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/text/TextKeys.h"
#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::Permuto {

namespace {

using enum WordOrientation;
Tutorial::Samples Samples() { return Tutorial::Samples("Permuto"); }

// A sample ABCD gives the wheel A, C, B, D, so the answer is not simply spelled out in order. The
// sample needs at least four letters, and later ones are ignored.
std::vector<std::string> WheelLetters() {
  Letters word = Samples().Text("Answers");
  return {ToUtf8(word[0]), ToUtf8(word[2]), ToUtf8(word[1]), ToUtf8(word[3])};
}

// On the wheel A, C, B, D the word ABCD gives the slots 0, 2, 1, 3. The letters must all be on the
// wheel, because a missing one would give 4, which is no slot. A repeated letter gives the same
// slot twice.
Slots SlotsOf(const std::string& sample) {
  auto wheel = WheelLetters();
  Slots slots;
  for (char32_t letter : Letters(Samples().Text(sample)))
    slots.push_back(int(std::ranges::find(wheel, ToUtf8(letter)) - wheel.begin()));
  return slots;
}

// The first answer runs across, and two others down from its ends. The first `found` answers are filled.
void AddBoard(Builder& picture, int found, bool isHard = false) {
  auto words = Samples().List("Answers");
  // The words cross in columns 0 and 3. For this the first answer needs four letters, the second
  // must begin with its first letter and the third with its last.
  PermutoGrid grid{.CorrectWords = {{words[0], words[0], {0, 0}, Horizontal},
                                    {words[1], words[1], {0, 0}, Vertical},
                                    {words[2], words[2], {3, 0}, Vertical}}};
  if (isHard) {
    // The word is also added to the list of answers, so that a count of 4 can fill it. It gets no
    // position, because StackInColumns() arranges the hard board.
    auto& fourth = words.emplace_back(Samples().Text("Bonus"));
    grid.CorrectWords.push_back({fourth, fourth});
    grid.StackInColumns(Culture::Of(Samples().Language, ""));
  }
  // The tiles follow from the places of the words, so they are created after the stacking and
  // before anything is filled.
  grid.CreateTiles();
  // The count must not be larger than the list, or resize() would add empty words.
  words.resize(found);
  grid.FillOnly(words);
  PermutoBoardController::In(picture.Child("Grid", {.Grow = 1})).DrawBoard(grid, PermutoColors());
}

Builder AddWheel(Builder& parent, const Slots& selection, float scale) {
  constexpr float Side = PermutoLetterPoolController::Side;
  // The wheel keeps its real size inside and is only scaled. The outer square reserves the room
  // that it takes on the screen: at a scale of 0.55 this is 55% of Side.
  auto square = parent.Child("Room", {.Width = Side * scale, .Height = Side * scale}).Pinned("Wheel", {}, {Side, Side});
  square.Here.Place.SetScale(scale);
  auto& wheel = PermutoLetterPoolController::In(square);
  wheel.Init(WheelLetters(), PermutoColors());
  for (int slot : selection) wheel.AddSelectionLine(slot);
  return square;
}

void AddChips(Builder& picture, const Slots& selection) {
  auto& chips =
      PermutoSelectedLettersController::In(picture.Child("Word", {.Height = PermutoSelectedLettersController::Height}));
  chips.Init(PermutoColors());
  for (int slot : selection) chips.AddLetter(WheelLetters()[slot]);
}

void BoardAndWheel(Builder picture) {
  AddBoard(picture, /*found=*/0);
  AddWheel(picture, {}, 0.55f);
}

void Sliding(Builder picture) {
  auto slots = SlotsOf("Answers");
  AddChips(picture, slots);
  auto wheel = AddWheel(picture, slots, 0.8f);
  Tutorial::PointAt(picture, wheel.Here.Find<PermutoLetterPoolController>()->GetLetter(slots.back()));
}

void Answer(Builder picture) {
  AddBoard(picture, /*found=*/1);
  Tutorial::AddCenteredRow(picture).Icon("arrow-up", 36, "soft");
  AddChips(picture, SlotsOf("Answers"));
}

void BonusWord(Builder picture) {
  AddChips(picture, SlotsOf("Bonus"));
  Tutorial::AddCenteredRow(picture).Icon("arrow-down", 36, "soft");
  // The counter starts at 1, as if the word above had just been counted.
  PermutoBonusWordsController::On(AddCornerButton(Tutorial::AddCenteredRow(picture))).Init(1, PermutoColors());
}

void Shuffling(Builder picture) {
  auto wheel = AddWheel(picture, {}, 0.9f);
  Tutorial::PointAt(picture, AddShuffleButton(wheel).Owner());
}

void Solved(Builder picture) { AddBoard(picture, /*found=*/3); }
void Columns(Builder picture) { AddBoard(picture, /*found=*/1, /*isHard=*/true); }
void Ordered(Builder picture) { AddBoard(picture, /*found=*/4, /*isHard=*/true); }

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
