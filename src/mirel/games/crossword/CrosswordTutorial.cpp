/*
 * Provides the onboarding steps for both crossword sizes, each a text with a function that draws
 * its picture. A picture function brings a sample puzzle into the wanted position with the game's
 * own input methods, then draws it with the game's own controllers, so the pictures follow changes
 * in either. The order inside matters: the puzzle must be in its final position before the board
 * and the clue are added, since they are drawn once. The functions share no state, because each
 * makes its own sample.
 */
#include "mirel/games/crossword/CrosswordGame.h"

#include "mirel/games/crossword/BoardController.h"
#include "mirel/games/crossword/HintController.h"
#include "mirel/games/crossword/SmallCrossword.h"
#include "mirel/play/controls/HelpSwitch.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/widgets/tutorial/Samples.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/text/TextKeys.h"
#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::Crossword {

namespace {

// Returns the sample after a player has typed this many letters, row by row.
CrosswordPuzzle SampleAfter(int letters, bool autoCheck = false) {
  Tutorial::Samples samples("Crossword");
  auto puzzle = SmallCrossword(samples.List("Rows"));
  puzzle.Language = samples.Language;
  // Clues are matched to entries by position in puzzle.Cifras. With fewer clues than entries, `at`
  // throws.
  for (int index = 0; auto& cifra : puzzle.Cifras) cifra.Hint = samples.List("Clues").at(index++);
  // Must come before the typing, so that auto-check already applies to the letters typed below.
  puzzle.SetupPuzzle(autoCheck);

  // The rows are joined and split into whole letters, so that an accented one isn't cut into
  // bytes. With rows ABC and DEF, four letters type A, B, C and D. The cursor decides where they
  // land, and `letters` mustn't exceed the length of the text.
  Letters solution = fmt::format("{}", fmt::join(samples.List("Rows"), ""));
  for (int index = 0; index < letters; index++) puzzle.HandleInput(ToUtf8(solution[index]));
  return puzzle;
}

BoardController& AddBoard(Builder& picture, const CrosswordPuzzle& puzzle) {
  auto& board = BoardController::In(picture.Child("Grid", {.Grow = 1}));
  board.CreateBoard(puzzle);
  board.RefreshBoard(puzzle);
  return board;
}

void AddClue(Builder& picture, const CrosswordPuzzle& puzzle) {
  HintController::Add(picture).UpdateHintText(puzzle, puzzle.SelectedCifra());
}

Builder AddToolRow(Builder& picture) { return picture.Row({.Padding = {.Left = 110, .Right = 110, .Bottom = 30}}); }

void Typing(Builder picture) {
  auto puzzle = SampleAfter(/*letters=*/2);
  AddBoard(picture, puzzle);
  AddClue(picture, puzzle);
}

void Turning(Builder picture) {
  auto puzzle = SampleAfter(/*letters=*/4);
  // Selecting the selected tile again turns the entry, so the clue added below is the one for the
  // other direction.
  puzzle.HandleTileSelection(puzzle.SelectedTile().Coordinates);
  auto& board = AddBoard(picture, puzzle);
  AddClue(picture, puzzle);
  Tutorial::PointAt(picture, board.TileAt(puzzle.SelectedTile().Coordinates));
}

void Checking(Builder picture) {
  AddBoard(picture, SampleAfter(/*letters=*/4, /*autoCheck=*/true));
  auto row = AddToolRow(picture);
  // This switch isn't connected to the sample, so it is set by hand to agree with the auto-check
  // above.
  Play::HelpSwitch::Add(row, "AutoCheck", TextKey::powerup_auto_check_label).Show(true);
}

void Crossing(Builder picture) {
  auto puzzle = SampleAfter(/*letters=*/6);
  // Coordinates count from 0, so this is the third tile of the third row. The sample must be large
  // enough to have it.
  puzzle.HandleTileSelection({2, 2});
  puzzle.MoveCursor(CifraDirection::Down, +1);
  AddBoard(picture, puzzle);
  AddClue(picture, puzzle);
}

void Revealing(Builder picture) {
  auto puzzle = SampleAfter(/*letters=*/4);
  // Reveals the tile that the cursor has reached after four letters. The button below is only a
  // picture and does nothing to the puzzle.
  puzzle.RevealTile();
  AddBoard(picture, puzzle);
  auto row = AddToolRow(picture);
  Tutorial::PointAt(picture, Play::AddTrayButton(row, "reveal-letter", TextKey::powerup_reveal_letter_label).Here);
}

void NoChecking(Builder picture) {
  AddBoard(picture, SampleAfter(/*letters=*/4));
  auto row = AddToolRow(picture);
  // Locked, unlike in Checking, because hard mode refuses auto-check.
  Play::HelpSwitch::Add(row, "AutoCheck", TextKey::powerup_auto_check_label).Lock();
}

// Both sizes share these steps, so a change here shows in both. Only the first regular text
// differs, and the hard steps don't use it at all.
Tutorial::PuzzleOnboardingConfig TutorialsOpeningWith(TextKey firstText) {
  return {
      .Regular =
          {
              {firstText, Typing},
              {TextKey::crossword_onboarding_step_1, Turning},
              {TextKey::crossword_onboarding_step_2, Checking},
              {TextKey::crossword_onboarding_step_3, Crossing},
              {TextKey::crossword_tutorial_step_5, Revealing},
              Tutorial::ReportContentStep(),
          },
      .Hard =
          {
              {TextKey::crossword_onboarding_hard_mode_step_0, NoChecking},
              {TextKey::crossword_onboarding_hard_mode_step_1, Crossing},
          },
  };
}

}

Tutorial::PuzzleOnboardingConfig CrosswordTutorials() {
  return TutorialsOpeningWith(TextKey::crossword_onboarding_step_0);
}

Tutorial::PuzzleOnboardingConfig MiniTutorials() { return TutorialsOpeningWith(TextKey::mini_onboarding_step_0); }

}
