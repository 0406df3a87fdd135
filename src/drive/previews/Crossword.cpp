/*
 * Previews the mini and the large crossword, the result of a small one, three keyboards and two
 * dialogs. The crossword previews first bring a puzzle into the wanted state by typing into it,
 * then `AddPuzzle` draws that state on the scene. Changes to the puzzle therefore belong before
 * that call, and changes to the scene's widgets after it.
 */
#include "drive/previews/Completion.h"
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/games/crossword/CrosswordGame.h"
#include "mirel/games/crossword/CrosswordPuzzleScene.h"
#include "mirel/games/crossword/CrosswordService.h"
#include "mirel/games/crossword/PuzzleNearlyFinishedModal.h"
#include "mirel/games/crossword/SmallCrossword.h"
#include "mirel/play/controls/Tray.h"
#include "mirel/play/keyboard/InputController.h"
#include "mirel/widgets/dialogs/AutoCheckTipModal.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "pelto/text/TextKeys.h"

namespace Drive {

namespace {

using namespace Mirel::Crossword;
using Mirel::Play::KeyboardType, Mirel::Play::KeyColor;

// Reads the board, the hint and the auto-check state from the puzzle as it is now, and leaves the
// header to the caller. The hint belongs to the clue that is selected after typing.
CrosswordPuzzleScene& AddPuzzle(Builder& page, const CrosswordPuzzle& puzzle) {
  auto& scene = page.Add(CrosswordPuzzleSceneTemplate);
  scene.Find<EntryLeaveVfx>()->SetAlpha(1);
  scene.Parts.Board->CreateBoard(puzzle);
  scene.Parts.Board->RefreshBoard(puzzle);
  scene.Parts.Hint->UpdateHintText(puzzle, puzzle.SelectedCifra());
  scene.Parts.PowerUps->AutoCheckButton->Show(puzzle.AutoCheckOn());
  // A grid 5 wide gives the letter bomb 3, a wider one such as the 11 of the hard crossword gives
  // it 5.
  scene.Parts.PowerUps->ConfigLetterBomb(true, puzzle.Width == 5 ? 3 : 5);
  scene.Parts.PowerUps->RevealTileButton->ShowCost(100);
  scene.Parts.PowerUps->LetterBombButton->ShowCost(300);
  scene.InputController->KeyboardController->Setup({"en", "us", KeyboardType::Crosswords});
  return scene;
}

// Sends the letters one by one through the puzzle's own input handling, so the selection ends up
// where real typing would leave it.
void Type(CrosswordPuzzle& puzzle, std::string_view letters) {
  for (char letter : letters) puzzle.HandleInput(std::string(1, letter));
}

void AddMini(Builder& page) {
  auto puzzle = SmallCrossword({"HEART", "EMBER", "ABUSE", "RESIN", "TREND"});
  puzzle.SetupPuzzle(true);
  // The letters spell HEART, then EMBED where the answer is EMBER, then the first two of ABUSE.
  // The mini is thus shown with a mistake and an unfinished word.
  Type(puzzle, "HEARTEMBEDAB");
  puzzle.Cifras[2].Hint = "Treat badly";
  FillHeader(*AddPuzzle(page, puzzle).Header, PuzzleType::MiniCrossword, PuzzlePlayMode::DailyRegular);
}

void AddHardCrossword(Builder& page) {
  auto puzzle =
      SmallCrossword({"SCAN#MAP###", "HOME#ERASER", "EVEN#WINTER", "DENOTE#TIDE", "###WATER###", "HARBORLIGHT",
                      "###OCEAN###", "MEAL#ISLAND", "ORANGE#TREE", "SILVER#OPAL", "###SEA#WAVE"});
  // Typing comes before the hint below, because it decides `SelectedCifraIndex`. The 24 letters
  // end with WIN, the start of WINTER, which the hint describes.
  Type(puzzle, "SCANMAPHOMEERASEREVENWIN");
  puzzle.Cifras[puzzle.SelectedCifraIndex].Hint = "When the days are short and the evenings by the fire are long";
  auto& scene = AddPuzzle(page, puzzle);
  // `AddPuzzle` has already called `Show` on this button, so the lock has to follow it.
  scene.Parts.PowerUps->AutoCheckButton->Lock();
  FillHeader(*scene.Header, PuzzleType::RegularCrossword, PuzzlePlayMode::DailyHard);
}

void AddGivenUp(Builder& page) {
  auto puzzle = std::make_shared<CrosswordPuzzle>(SmallCrossword({"BAT", "AGO", "DEW"}));
  for (auto& cifra : puzzle->Cifras) cifra.Hint = "A clue of several words";
  CrosswordTraditionalService::Result result;
  result.BasePuzzle = puzzle;
  // The play lists just the first clue, so the result is that of a player who left the rest.
  result.Play.Cifras = {puzzle->Cifras.front().CifraId};
  AddCompletion(page, CrosswordGame(), result);
}

void AddKeyboards(Builder& page) {
  page.Add<Column>(Column::Options{.Spacing = 20, .ChildAlignment = Align::Bottom, .ExpandWidth = true});
  // The return type is `auto&` because a plain `auto` would return a copy, and the key colours set
  // below would miss the keyboard on the page.
  auto add = [&](PuzzleType game, const Mirel::Play::Keyboard& keys) -> auto& {
    auto tray = Mirel::Play::AddKeyboardTray(page, game);
    auto& keyboard = Mirel::Play::KeyboardController::Add(tray);
    keyboard.Setup(keys);
    return keyboard;
  };
  add(PuzzleType::MiniCrossword, {"ru", "ru", KeyboardType::Crosswords});
  add(PuzzleType::Cryptogram, {"tr", "tr", KeyboardType::Cryptogram});
  auto& password = add(PuzzleType::Password, {"fr", "fr", KeyboardType::Password});
  // Together with the lines below, this puts grey, green, yellow and highlighted keys on one
  // keyboard.
  for (auto* key : {"E", "T", "Y", "S"}) password.SetKeyBgColor(key, KeyColor::Grey);
  for (auto* key : {"A", "O"}) password.SetKeyBgColor(key, KeyColor::Green);
  password.SetKeyBgColor("R", KeyColor::Yellow);
  password.GetControllerForKey("H").ShowHighlight();
}

void AddAutoCheckTip(Builder& page) {
  AddDialog(page, Dialogs::BasicModalTemplate)
      .Init(
          Dialogs::AutoCheckTipContent(TextKey::modal_disable_autocheck_title, TextKey::modal_disable_autocheck_text));
}

void AddNearlyFinished(Builder& page) {
  AddDialog(page, Dialogs::BasicModalTemplate).Init(PuzzleNearlyFinishedContent());
}

const RegisterPreviews Registered{
    {"mini", AddMini},           {"crossword", AddHardCrossword},     {"complete-crossword", AddGivenUp},
    {"keyboards", AddKeyboards}, {"auto-check-tip", AddAutoCheckTip}, {"nearly-finished", AddNearlyFinished}};

}

}
