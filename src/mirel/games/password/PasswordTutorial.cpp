#include "mirel/games/password/PasswordTutorial.h"

#include "mirel/games/password/PasswordBoardController.h"
#include "mirel/games/password/PasswordKeyboard.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/KeyboardController.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"

namespace Mirel::Password {

namespace {

using Guesses = std::vector<std::string>;

PasswordPuzzle Sample(const Guesses& guesses) {
  PasswordPuzzle puzzle;
  puzzle.NormalizedWord = "coral";
  puzzle.SetAttemptsForPuzzleComplete(guesses);
  return puzzle;
}

PasswordBoardController& AddBoard(Builder& picture) {
  return PasswordBoardController::In(picture.Child("Sample", {.Grow = 1}));
}

void AddGuesses(Builder& picture, const PasswordPuzzle& puzzle) {
  AddBoard(picture).DrawGuesses(puzzle.AttemptResults(), puzzle.CultureInfo());
}

Play::KeyboardController& AddKeyboard(Builder& picture, const PasswordPuzzle& puzzle) {
  auto& keyboard = Play::KeyboardController::Add(picture);
  keyboard.Setup({"en", "us", Play::KeyboardType::Password});
  UpdateKeyBoardLetters(keyboard, puzzle);
  return keyboard;
}

auto Showing(Guesses guesses) {
  return [guesses](Builder picture) { AddGuesses(picture, Sample(guesses)); };
}

void Typing(Builder picture) {
  auto puzzle = Sample({});
  for (char32_t letter : Letters("plan")) puzzle.InputLetter(letter);
  AddBoard(picture).RefreshDisplayedBoard(puzzle);
}

void ColoredKeys(Builder picture) {
  auto puzzle = Sample({"royal"});
  AddGuesses(picture, puzzle);
  AddKeyboard(picture, puzzle);
}

void Hint(Builder picture) {
  AddKeyboard(picture, Sample({})).SetKeyBgColor("c", Play::KeyColor::Yellow);
  auto row = picture.Row({.Padding = {.Left = 120, .Right = 120, .Bottom = 30}});
  Tutorial::PointAt(picture, Play::AddTrayButton(row, "bulb", TextKey::tangle_powerup).Here);
}

}

// Where a step explains one mark, its last row is the answer, so that the mark can be checked against it.
Tutorial::PuzzleOnboardingConfig PasswordTutorials() {
  return {
      .Regular =
          {
              {TextKey::password_tutorial_step_0, Showing({"plant", "laser", "royal", "coral"})},
              {TextKey::password_tutorial_step_1, Typing},
              {TextKey::password_tutorial_step_2, Showing({"comet", "coral"})},
              {TextKey::password_tutorial_step_3, Showing({"plant", "coral"})},
              {TextKey::password_tutorial_step_4, Showing({"windy", "coral"})},
              {TextKey::password_tutorial_step_5, ColoredKeys},
              {TextKey::password_tutorial_step_6, Hint},
          },
      .Hard =
          {
              {TextKey::hard_mode_password_tutorial_step_1, Showing({"plant", "label", "moral", "coral"})},
              {TextKey::hard_mode_password_tutorial_step_2, Showing({"comet", "cough", "coral"})},
              {TextKey::hard_mode_password_tutorial_step_3, Showing({"plant", "label"})},
              {TextKey::hard_mode_password_tutorial_step_4, ColoredKeys},
          },
  };
}

}
