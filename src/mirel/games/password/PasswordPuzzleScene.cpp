/*
 * Connects the controls to the states and redraws the parts when the puzzle changes. SetUp sends
 * keys, tile taps, Enter and the hint to PasswordInputWordState and draws the puzzle as it was
 * loaded; BeginPlay then starts that state. The end animations show the marks first and recolour
 * the keyboard afterwards.
 */
#include "mirel/games/password/PasswordPuzzleScene.h"

#include "mirel/games/password/PasswordKeyboard.h"
#include "mirel/games/password/PasswordStates.h"
#include "mirel/play/keyboard/InputController.h"

namespace Mirel::Password {

using Input = PasswordInputWordState;

void PasswordPuzzleScene::SetUp() {
  InputController->Init(*this, Play::KeyboardType::Password);
  InputController->InputLetter.Subscribe(*this, States.Sender(&Input::InputLetter));
  InputController->EraseTile.Subscribe(*this, States.Sender(&Input::EraseTile));
  InputController->MoveSelection.Subscribe(*this, States.Sender(&Input::MoveSelection));
  Parts.Board->OnClickTile.Subscribe(*this, States.Sender(&Input::OnClickTile));
  Parts.EnterButton->SetClick(States.Sender(&Input::OnPressEnter));
  Parts.RevealLetterButton->Init(CoinsSink(Coins::CoinsSinkType::PasswordRevealYellow),
                                 States.Sender(&Input::RevealLetter));

  Parts.Board->RefreshDisplayedBoard(Puzzle());
  // A saved row can already be full, so the button follows the letters from the start.
  Parts.EnterButton->SetInteractable(Puzzle().CurrentAttemptIsFullyFilled());
  UpdateKeyboardLetters();
}

void PasswordPuzzleScene::BeginPlay() { States.SwapState<PasswordInputWordState>(); }

void PasswordPuzzleScene::UpdateTyping() {
  Parts.Board->ShowTyping(Puzzle());
  Parts.EnterButton->SetInteractable(Puzzle().CurrentAttemptIsFullyFilled());
}

void PasswordPuzzleScene::UpdateKeyboardLetters() {
  UpdateKeyBoardLetters(*InputController->KeyboardController, Puzzle());
  Parts.RevealLetterButton->SetButtonEnableColor(Puzzle().HasLettersToReveal());
}

Task<> PasswordPuzzleScene::PlayVictoryAnimation() {
  PlaySfx(Play::Audio::Win);
  co_await Parts.Board->BoardVictoryAnimation();
  // Recolouring the keys earlier would give away the result before the tiles show it.
  UpdateKeyboardLetters();
}

Task<> PasswordPuzzleScene::PlayLoseAnimation() {
  // A player can give up before the first guess, and `back()` below needs at least one.
  if (Puzzle().GaveUp) co_return;

  PlaySfx(Play::Audio::Lose);
  // PasswordValidadeState holds these marks back while it offers another guess, so a declined
  // offer shows them here.
  co_await Parts.Board->UpdateCurrentLineStates(Puzzle().AttemptResults().back());
  UpdateKeyboardLetters();
}

}
