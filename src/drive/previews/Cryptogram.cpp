/*
 * Previews the Cryptogram game with a short and a long text, and its won and lost results. A
 * puzzle is made from a text sketch by `SmallCryptogram`. `AddPuzzle` shows it on the game scene
 * with one tile selected, while `AddResult` copies its letters into a play and passes that to
 * `AddCompletion`.
 */
#include "drive/previews/Completion.h"
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/games/cryptogram/CryptogramGame.h"
#include "mirel/games/cryptogram/CryptogramPuzzleScene.h"
#include "mirel/games/cryptogram/CryptogramService.h"
#include "mirel/games/cryptogram/SmallCryptogram.h"
#include "mirel/play/keyboard/InputController.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"

namespace Drive {

namespace {

using namespace Mirel::Cryptogram;

// The odd capitals and the # marks are part of the sketch handed to `SmallCryptogram`. Tidying
// them would change the input of three previews.
constexpr std::string_view Begun = "EvERy l#oNg roAD sEEms sH#orTEr if A f#riENd is wAITiNg AT THE fAr ENd.";
constexpr std::string_view Longest =
    "ComPlications, like weeds, grow Best wHere nobody walKs, so don't wait until the PatH is gone before visiting.";

void AddPuzzle(Builder& page, std::string_view sketch, int selected) {
  auto puzzle = SmallCryptogram(sketch);
  puzzle.CurrentMistakes = 1;
  auto& scene = page.Add(CryptogramPuzzleSceneTemplate);
  scene.Find<EntryLeaveVfx>()->SetAlpha(1);
  FillHeader(*scene.Header, PuzzleType::Cryptogram, PuzzlePlayMode::DailyHard);
  scene.InputController->KeyboardController->Setup({"en", "us", Mirel::Play::KeyboardType::Cryptogram});
  scene.PlaceArrowKeys();
  scene.Parts.RevealLetterButton->ShowCost(100);
  scene.Parts.Scroll->CreateBoard(puzzle);
  // The board is created from the puzzle first, then `ShowPuzzle` gets the same puzzle and the
  // address of a tile inside it.
  scene.ShowPuzzle(puzzle, &puzzle.GetTile(selected));
}

void AddResult(Builder& page, bool won) {
  auto puzzle = std::make_shared<CryptogramPuzzle>(SmallCryptogram(Begun));
  puzzle->Author = "Mara Wells";
  puzzle->AuthorTitle = "ferry pilot";
  CryptogramResult result;
  result.BasePuzzle = puzzle;
  result.Vitoria = won;
  // The cells come from the very puzzle stored in the result, so the two agree. A win and a loss
  // have the same cells and differ in `Vitoria`.
  for (auto& letter : puzzle->AllLetters()) result.Play.Cells.push_back(ToCell(letter));
  AddCompletion(page, CryptogramGame(), result);
}

const RegisterPreviews Registered{
    {"cryptogram", [](Builder& page) { AddPuzzle(page, Begun, /*selected=*/16); }},
    {"cryptogram-longest", [](Builder& page) { AddPuzzle(page, Longest, /*selected=*/1); }},
    {"cryptogram-won", [](Builder& page) { AddResult(page, true); }},
    {"cryptogram-lost", [](Builder& page) { AddResult(page, false); }},
};

}

}
