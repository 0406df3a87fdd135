/*
 * Supplies the tutorial steps of Password, each a text key with a function that draws its picture.
 * The drawing functions build a small puzzle from the sample texts and hand it to the board and,
 * in some steps, the keyboard. Marks and key colours thus come from a puzzle object instead of
 * being written out for each picture.
 */
#include "mirel/games/password/PasswordGame.h"

#include "mirel/games/password/PasswordBoardController.h"
#include "mirel/games/password/PasswordKeyboard.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/KeyboardController.h"
#include "mirel/widgets/tutorial/Samples.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/text/TextKeys.h"
#include "platform/text/Utf.h"

namespace Mirel::Password {

namespace {

using Guesses = std::vector<std::string>;

Tutorial::Samples Samples() { return Tutorial::Samples("Password"); }

// The list may be empty: Typing and Hint start from a puzzle without guesses.
PasswordPuzzle Sample(const Guesses& guesses) {
  PasswordPuzzle puzzle;
  puzzle.Language = Samples().Language;
  puzzle.NormalizedWord = Samples().Text("Answer");
  puzzle.SetAttemptsForPuzzleComplete(guesses);
  return puzzle;
}

PasswordBoardController& AddBoard(Builder& picture) {
  return PasswordBoardController::In(picture.Child("Sample", {.Grow = 1}));
}

void AddGuesses(Builder& picture, const PasswordPuzzle& puzzle) {
  AddBoard(picture).DrawGuesses(puzzle.AttemptResults(), puzzle.CultureInfo());
}

// The keys take their colours from the puzzle's guesses, so the puzzle must have them before this
// call.
Play::KeyboardController& AddKeyboard(Builder& picture, const PasswordPuzzle& puzzle) {
  auto& keyboard = Play::KeyboardController::Add(picture);
  keyboard.Setup({puzzle.Language, "", Play::KeyboardType::Password});
  UpdateKeyBoardLetters(keyboard, puzzle);
  return keyboard;
}

// The closure keeps only the pointer, so the key must outlive it, as a string literal does. The
// sample is read when the picture is drawn, not when the step list is made.
auto Showing(const char* guesses) {
  return [guesses](Builder picture) { AddGuesses(picture, Sample(Samples().List(guesses))); };
}

// Types four code points, not four bytes, so that an accented letter is not cut in two. A shorter
// text is typed whole.
void Typing(Builder picture) {
  auto puzzle = Sample({});
  for (char32_t letter : Letters(Samples().Text("Game")).Codes.substr(0, 4)) puzzle.InputLetter(letter);
  AddBoard(picture).RefreshDisplayedBoard(puzzle);
}

// Board and keyboard get the same puzzle, so that the key colours agree with the marks above them.
void ColoredKeys(Builder picture) {
  auto puzzle = Sample(Samples().List("Keys"));
  AddGuesses(picture, puzzle);
  AddKeyboard(picture, puzzle);
}

// No guess has been made here, so the key for the answer's first letter is coloured by hand, after
// AddKeyboard has done its own colouring. The sample answer must not be empty.
void Hint(Builder picture) {
  auto puzzle = Sample({});
  AddKeyboard(picture, puzzle).SetKeyBgColor(ToUtf8(Letters(puzzle.NormalizedWord)[0]), Play::KeyColor::Yellow);
  auto row = picture.Row({.Padding = {.Left = 120, .Right = 120, .Bottom = 30}});
  Tutorial::PointAt(picture, Play::AddTrayButton(row, "bulb", TextKey::tangle_powerup).Here);
}

}

// In steps that explain a mark, the last row shows the answer, so that the player can compare.
Tutorial::PuzzleOnboardingConfig PasswordTutorials() {
  // Each text is paired with its picture by hand. The hard list has its own texts, numbered from 1
  // instead of 0, but shares the ColoredKeys picture and therefore its sample.
  return {
      .Regular =
          {
              {TextKey::password_tutorial_step_0, Showing("Game")},
              {TextKey::password_tutorial_step_1, Typing},
              {TextKey::password_tutorial_step_2, Showing("Green")},
              {TextKey::password_tutorial_step_3, Showing("Yellow")},
              {TextKey::password_tutorial_step_4, Showing("Grey")},
              {TextKey::password_tutorial_step_5, ColoredKeys},
              {TextKey::password_tutorial_step_6, Hint},
          },
      .Hard =
          {
              {TextKey::hard_mode_password_tutorial_step_1, Showing("HardGame")},
              {TextKey::hard_mode_password_tutorial_step_2, Showing("HardGreen")},
              {TextKey::hard_mode_password_tutorial_step_3, Showing("HardYellow")},
              {TextKey::hard_mode_password_tutorial_step_4, ColoredKeys},
          },
  };
}

}
