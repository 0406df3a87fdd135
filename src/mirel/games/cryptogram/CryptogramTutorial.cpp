/*
 * Lists the steps of the cryptogram tutorials and draws their pictures. A step pairs a text key
 * with a function that fills a picture through a Builder. The pictures load a named sample, which
 * Sketch splits into a small puzzle and the index of a marked cell, and put that puzzle on a real
 * board, some with a keyboard, a button or a mistakes view beside it.
 */
#include "mirel/games/cryptogram/CryptogramGame.h"

#include "mirel/games/cryptogram/CryptogramBoardController.h"
#include "mirel/games/cryptogram/SmallCryptogram.h"
#include "mirel/play/controls/HelpSwitch.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/KeyboardController.h"
#include "mirel/widgets/tutorial/Samples.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/text/TextKeys.h"
#include "platform/text/Letters.h"

namespace Mirel::Cryptogram {

namespace {

Tutorial::Samples Samples() { return Tutorial::Samples("Cryptogram"); }

// A sketch for `SmallCryptogram`, in which ">" stands before the cell that the step explains.
struct Sketch {
  explicit Sketch(const std::string& name) {
    Letters signs = Samples().Text(name);
    if (auto mark = signs.Codes.find(U'>'); mark != std::u32string::npos) {
      // Marked counts cells, and # makes none, so each # before the mark is taken off: in "Go
      // #o>n." the mark is at 5, one # precedes it, and cell 4 is the n.
      Marked = int(mark) - int(std::ranges::count(signs.Codes.substr(0, mark), U'#'));
      signs.Codes.erase(mark, 1);
    }
    Puzzle = SmallCryptogram(signs.ToString());
  }

  CryptogramPuzzle Puzzle;
  std::optional<int> Marked;
};

CryptogramBoardController& AddBoard(Builder& picture, const CryptogramPuzzle& puzzle) {
  auto& board = CryptogramBoardController::In(picture.Child("Quote", {.Grow = 1}));
  board.CreateBoard(puzzle);
  return board;
}

void AddQuote(Builder& picture, Sketch sketch) {
  auto& board = AddBoard(picture, sketch.Puzzle);
  // The states are updated only for a sketch with a mark; otherwise the board stays as CreateBoard
  // left it.
  if (sketch.Marked) board.UpdateTileStates(sketch.Puzzle, &sketch.Puzzle.GetTile(*sketch.Marked));
}

auto Quote(const char* name) {
  // The sketch is read when the picture is drawn, so name must live until then, as a string
  // literal does.
  return [name](Builder picture) { AddQuote(picture, Sketch(name)); };
}

Builder AddToolRow(Builder& picture) { return picture.Row({.Padding = {.Left = 100, .Right = 100, .Bottom = 30}}); }

void Typing(Builder picture) {
  Sketch word("Typing");
  AddQuote(picture, word);
  auto& keyboard = Play::KeyboardController::Add(picture);
  keyboard.Setup({Samples().Language, "", Play::KeyboardType::Cryptogram});
  for (auto& key : word.Puzzle.GreyKeys()) keyboard.SetKeyBgColor(key, Play::KeyColor::Grey);
  // The key to point at comes from the marked cell, so this sample must contain a ">".
  Tutorial::PointAt(picture, keyboard.GetControllerForKey(word.Puzzle.GetTile(*word.Marked).Character).Owner());
}

void AutoFill(Builder picture) {
  AddQuote(picture, Sketch("AutoFill"));
  auto row = AddToolRow(picture);
  Play::HelpSwitch::Add(row, "Sample", TextKey::powerup_auto_fill_label).Show(true);
}

void Mistake(Builder picture) {
  Play::MistakesView::Add(picture).Show(TextKey::sudoku_mistakes, /*made=*/1, /*allowed=*/3);
  Sketch quote("Mistake");
  // ShowWrong paints without an animation or a later repaint, so the wrong letter stays in the
  // picture. This sample needs a ">" too.
  AddBoard(picture, quote.Puzzle).GetTileByIndex(*quote.Marked).ShowWrong(Samples().Text("WrongLetter"));
}

void Reveal(Builder picture) {
  AddQuote(picture, Sketch("Reveal"));
  auto row = AddToolRow(picture);
  Tutorial::PointAt(picture, Play::AddTrayButton(row, "reveal-letter", TextKey::permuto_powerup_reveal_letter).Here);
}

}

// The numbers in the keys don't give the order of the list: in Regular, step_4 stands before
// step_3, and there is no step_5.
Tutorial::PuzzleOnboardingConfig CryptogramTutorials() {
  return {
      .Regular =
          {
              {TextKey::cryptogram_tutorial_step_0, Quote("Begun")},
              {TextKey::cryptogram_tutorial_step_1, Quote("SameNumber")},
              {TextKey::cryptogram_tutorial_step_2, Typing},
              {TextKey::cryptogram_tutorial_step_4, AutoFill},
              {TextKey::cryptogram_tutorial_step_3, Quote("ShortWord")},
              {TextKey::cryptogram_tutorial_step_6, Mistake},
              {TextKey::cryptogram_tutorial_step_7, Reveal},
              {TextKey::cryptogram_tutorial_step_8, Quote("Solved")},
          },
      .Hard =
          {
              {TextKey::cryptogram_onboarding_step_0, Quote("SameNumber")},
              {TextKey::cryptogram_onboarding_hard_mode_step_0, Quote("Locks")},
              {TextKey::hard_mode_cryptogram_tutorial_step_3, Quote("LockInside")},
              {TextKey::hard_mode_cryptogram_tutorial_step_4, Quote("LockAtEdge")},
              {TextKey::hard_mode_cryptogram_tutorial_step_5, AutoFill},
          },
  };
}

}
