#include "mirel/games/cryptogram/CryptogramTutorial.h"

#include "mirel/games/cryptogram/CryptogramBoardController.h"
#include "mirel/games/cryptogram/SmallCryptogram.h"
#include "mirel/play/controls/HelpSwitch.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/KeyboardController.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"

namespace Mirel::Cryptogram {

namespace {

CryptogramBoardController& AddQuote(Builder& picture, std::string_view sketch, std::optional<int> selected = {}) {
  auto puzzle = SmallCryptogram(sketch);
  auto& board = CryptogramBoardController::In(picture.Child("Quote", {.Grow = 1}));
  board.CreateBoard(puzzle);
  if (selected) board.UpdateTileStates(puzzle, &puzzle.GetTile(*selected));
  return board;
}

auto Quote(std::string_view sketch, std::optional<int> selected = {}) {
  return [=](Builder picture) { AddQuote(picture, sketch, selected); };
}

Builder AddToolRow(Builder& picture) { return picture.Row({.Padding = {.Left = 100, .Right = 100, .Bottom = 30}}); }

void Typing(Builder picture) {
  AddQuote(picture, "HoME", /*selected=*/1);
  auto& keyboard = Play::KeyboardController::Add(picture);
  keyboard.Setup({"en", "", Play::KeyboardType::Cryptogram});
  for (auto* key : {"H", "M", "E"}) keyboard.SetKeyBgColor(key, Play::KeyColor::Grey);
  Tutorial::PointAt(picture, keyboard.GetControllerForKey("O").Owner());
}

void AutoFill(Builder picture) {
  AddQuote(picture, "hOmE swEEt hOmE");
  auto row = AddToolRow(picture);
  Play::HelpSwitch::Add(row, "Sample", TextKey::powerup_auto_fill_label).Show(true);
}

void Mistake(Builder picture) {
  Play::MistakesView::Add(picture).Show(TextKey::sudoku_mistakes, /*made=*/1, /*allowed=*/3);
  AddQuote(picture, "HOmE SWEET HOmE").GetTileByIndex(2).ShowWrong("P");
}

void Reveal(Builder picture) {
  AddQuote(picture, "HOME SWEEt HOME", /*selected=*/9);
  auto row = AddToolRow(picture);
  Tutorial::PointAt(picture, Play::AddTrayButton(row, "reveal-letter", TextKey::permuto_powerup_reveal_letter).Here);
}

}

Tutorial::PuzzleOnboardingConfig CryptogramTutorials() {
  return {
      .Regular =
          {
              {TextKey::cryptogram_tutorial_step_0, Quote("Home Sweet home")},
              {TextKey::cryptogram_tutorial_step_1, Quote("HomE SweEt home", /*selected=*/7)},
              {TextKey::cryptogram_tutorial_step_2, Typing},
              {TextKey::cryptogram_tutorial_step_4, AutoFill},
              {TextKey::cryptogram_tutorial_step_3, Quote("WHat a Good Day", /*selected=*/5)},
              {TextKey::cryptogram_tutorial_step_6, Mistake},
              {TextKey::cryptogram_tutorial_step_7, Reveal},
              {TextKey::cryptogram_tutorial_step_8, Quote("HOME SWEET HOME")},
          },
      .Hard =
          {
              {TextKey::cryptogram_onboarding_step_0, Quote("HomE SweEt home", /*selected=*/7)},
              {TextKey::cryptogram_onboarding_hard_mode_step_0, Quote("h#ome Sw#eet ho#me")},
              {TextKey::hard_mode_cryptogram_tutorial_step_3, Quote("Wi#nter", /*selected=*/1)},
              {TextKey::hard_mode_cryptogram_tutorial_step_4, Quote("#suMMEr", /*selected=*/1)},
              {TextKey::hard_mode_cryptogram_tutorial_step_5, AutoFill},
          },
  };
}

}
