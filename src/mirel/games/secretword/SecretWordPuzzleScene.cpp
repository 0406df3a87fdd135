/*
 * Connects the parts of the page with the puzzle and the input state. SetUp binds the keys and
 * events, then draws the attempts, the keys and the board from the puzzle as it was stored.
 * BeginPlay hands control to SecretWordInputGuessState, which calls back here for updates.
 */
#include "mirel/games/secretword/SecretWordPuzzleScene.h"

#include "mirel/games/secretword/SecretWordStates.h"
#include "mirel/play/keyboard/InputController.h"

namespace Mirel::SecretWord {

void SecretWordPuzzleScene::SetUp() {
  Play::BindGuessKeys(*this, *Parts.Line, Play::KeyboardType::SecretWord);
  Parts.Line->InputLimit = SecretWordPuzzle::InputLimit;
  Parts.Line->OnChanged.Subscribe(*this, [this] { UpdateKeyBoardLetters(); });
  Parts.RevealLetterButton->Init(CoinsSink(Coins::CoinsSinkType::SecretWordRevealLetter),
                                 States.Sender(&SecretWordInputGuessState::RevealLetter));
  // A puzzle can be opened again after its last letter was revealed.
  Parts.RevealLetterButton->SetInteractable(!Puzzle().AllLettersRevealed);

  Parts.Attempts->ShowTheme(Puzzle().Tema);
  UpdateAttempts();
  UpdateKeyBoardLetters();
  Parts.Board->Init(Puzzle());
  Parts.Board->OnBoardPressDown().Subscribe(*this, [this] { SetKeyboardEnabled(false); });
  // Releasing the board mustn't bring the keys back when the timer has stopped.
  Parts.Board->OnBoardPressUp().Subscribe(*this, [this] { SetKeyboardEnabled(Timer->Running()); });
}

void SecretWordPuzzleScene::BeginPlay() { States.SwapState<SecretWordInputGuessState>(); }

void SecretWordPuzzleScene::UpdateAttempts() {
  Parts.Attempts->ShowAttempts(Puzzle().AttemptNumber(), Puzzle().MaximumAttempts());
}

// Grey keys show with which letters the secret word can't begin. So they are grey only while the line is empty.
void SecretWordPuzzleScene::UpdateKeyBoardLetters() {
  if (!Puzzle().ShowPossibleLetters) return;
  bool typing = !Parts.Line->GuessText().empty();
  for (auto* key : InputController->Owner().FindAllBelow<Play::KeycapController>()) {
    // The order matters: CanBeginWith is asked only for letter keys and only on an empty line.
    bool possible = typing || !key->Keycap.IsLetter() || Puzzle().CanBeginWith(key->Keycap.Char);
    key->SetKeyBgColor(possible ? Play::KeyColor::Normal : Play::KeyColor::Grey);
  }
}

Task<> SecretWordPuzzleScene::PlayVictoryAnimation() {
  PlaySfx(Play::Audio::Win);
  Feedback->ForceHide();
  // Needs at least one accepted attempt; after a victory the last one is the secret word.
  return Parts.Board->ShowCorrectAnswer(Puzzle().AttemptsResults.back());
}

}
