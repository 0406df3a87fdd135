/*
 * Connects the controls of the puzzle screen with the input state. SetUp binds buttons, tiles,
 * keys and drags, mostly as messages to CryptogramInputLetterState, then creates the board;
 * BeginPlay enters that state. After a change the state calls UpdateBoard or ShowPuzzle, which
 * draw the mistakes, tiles, buttons and key colours from the puzzle.
 */
#include "mirel/games/cryptogram/CryptogramPuzzleScene.h"

#include "mirel/games/cryptogram/CryptogramStates.h"
#include "mirel/play/keyboard/InputController.h"
#include "pelto/text/TextKeys.h"
#include "platform/input/KeyboardShortcuts.h"

namespace Mirel::Cryptogram {

using Input = CryptogramInputLetterState;

void CryptogramPuzzleScene::SetUp() {
  Parts.RevealLetterButton->Init(CoinsSink(Coins::CoinsSinkType::CryptogramRevealLetter),
                                 States.Sender(&Input::RevealLetter));
  Parts.AutoFillButton->SetClick(States.Sender(&Input::OnClickAutoFill));
  Parts.Scroll->Board->OnClickTile.Subscribe(*this, States.Sender(&Input::OnClickTile));
  BindKeyboard();

  Parts.Scroll->CreateBoard(Puzzle());
  // ShowPuzzle updates existing tiles and keys, so the first update comes after both have been
  // made.
  UpdateBoard();
}

void CryptogramPuzzleScene::BindKeyboard() {
  InputController->Init(*this, Play::KeyboardType::Cryptogram);
  InputController->InputLetter.Subscribe(*this, States.Sender(&Input::InputLetter));
  PlaceArrowKeys();
  Parts.PreviousAvailableTileButton->SetClick(States.Sender(&Input::FindPreviousAvailableTile));
  Parts.NextAvailableTileButton->SetClick(States.Sender(&Input::FindNextAvailableTile));
  Shortcuts->OnKey.Subscribe(*this, [this](const KeyPress& key) { OnKey(key); });

  // While the board is dragged, the keyboard is off. It comes back on only if the timer runs,
  // after an aborted drag too.
  Parts.Drag->OnStart.Subscribe(*this, [this](Vec2) { SetKeyboardEnabled(false); });
  Parts.Drag->OnEnd.Subscribe(*this, [this](Vec2) { SetKeyboardEnabled(Timer->Running()); });
  Parts.Drag->OnAbort.Subscribe(*this, [this] { SetKeyboardEnabled(Timer->Running()); });
}

void CryptogramPuzzleScene::OnKey(const KeyPress& key) {
  if (key.Which == Key::Left) States.Send(&Input::FindPreviousAvailableTile);
  if (key.Which == Key::Right || key.Which == Key::Tab) States.Send(&Input::FindNextAvailableTile);
}

void CryptogramPuzzleScene::BeginPlay() { States.SwapState<CryptogramInputLetterState>(); }

void CryptogramPuzzleScene::UpdateBoard() {
  // A won puzzle marks no cell: after the last correct answer, the selection has merely gone back
  // to the first letter of the quotation.
  ShowPuzzle(Puzzle(), Puzzle().Vitoria() ? nullptr : &Puzzle().GetSelectedLetter());
}

void CryptogramPuzzleScene::ShowPuzzle(const CryptogramPuzzle& puzzle, const CryptogramLetter* marked) {
  Parts.Mistakes->Show(TextKey::sudoku_mistakes, puzzle.CurrentMistakes, puzzle.MaximumMistakes());
  Parts.Scroll->Board->UpdateTileStates(puzzle, marked);
  Parts.AutoFillButton->Show(puzzle.AutoFill);
  // The marked cell can be null, or a locked cell that is shown without being selected. Both turn
  // the button off.
  Parts.RevealLetterButton->SetInteractable(marked && marked->IsMissing() && !marked->IsLocked());

  auto& keyboard = *InputController->KeyboardController;
  // A letter of the quotation may have no key, so the keyboard is asked first.
  for (auto& key : puzzle.GreyKeys())
    if (keyboard.ContainKey(key)) keyboard.SetKeyBgColor(key, Play::KeyColor::Grey);
}

Task<> CryptogramPuzzleScene::PlayVictoryAnimation() {
  PlaySfx(Play::Audio::Win);
  Feedback->ForceHide();
  return Parts.Scroll->Board->BoardVictoryAnimation();
}

Task<> CryptogramPuzzleScene::PlayLoseAnimation() {
  PlaySfx(Play::Audio::Lose);
  return Ready();
}

}
