/*
 * Connects the controls of the scene to the puzzle and its board. Button presses, typed letters,
 * arrow keys and tile taps all go as messages to `WordChainInputGameplayState`, which `BeginPlay`
 * makes the active state after `SetUp` has made the connections. The scene's own methods then show
 * the state of the puzzle on the board, the send button and the mistake counter.
 */
#include "mirel/games/wordchain/WordChainPuzzleScene.h"

#include "mirel/games/wordchain/WordChainStates.h"
#include "mirel/play/keyboard/InputController.h"
#include "pelto/text/TextKeys.h"
#include "platform/input/KeyboardShortcuts.h"

namespace Mirel::WordChain {

using Coins::CoinsSinkType;
using Input = WordChainInputGameplayState;

void WordChainPuzzleScene::SetUp() {
  SetupPowerUp(*Parts.RevealLetterButton, CoinsSinkType::WordChainRevealLetter, /*letters=*/1);
  SetupPowerUp(*Parts.RevealLettersButton, CoinsSinkType::WordChainRevealLetters, /*letters=*/3);
  Parts.SendAnswerButton->SetClick(States.Sender(&Input::OnPressEnter));
  // Stays off until `UpdateTileSelection` finds a row that can be sent.
  Parts.SendAnswerButton->SetInteractable(false);
  InputController->Init(*this, Play::KeyboardType::WordChain);
  InputController->InputLetter.Subscribe(*this, States.Sender(&Input::InputLetter));
  InputController->EraseTile.Subscribe(*this, States.Sender(&Input::EraseTile));
  Shortcuts->OnKey.Subscribe(*this, [this](const KeyPress& key) {
    if (key.Which == Key::Up) States.Send(&Input::SelectNextWord, -1);
    if (key.Which == Key::Down) States.Send(&Input::SelectNextWord, +1);
  });

  Parts.Board->OnClickTile.Subscribe(*this, States.Sender(&Input::OnClickTile));
  // The tiles must exist before the selection is shown and the intro scales them.
  Parts.Board->CreateBoard(Puzzle().WordsList);
  Parts.Board->UpdateTileSelection(Puzzle().CurrentTile());
  Parts.Board->PlayIntro();
  // A play test counts no mistakes, so there is nothing to show.
  Parts.Mistakes->Owner().SetActive(!Puzzle().IsPlayTest());
  SetTotalAttemptsText();
}

// The last function given to the button tells whether it can be used: one letter always qualifies,
// while the larger power-up needs at least two hidden letters in the current word.
void WordChainPuzzleScene::SetupPowerUp(Play::PowerUpButtonController& button, CoinsSinkType sink, int letters) {
  button.Init(
      CoinsSink(sink), [this, sink, letters] { States.Send(&Input::OnClickPowerUp, sink, letters); },
      [this, letters] { return letters == 1 || Puzzle().GetCurrentWord().HiddenLetters() > 1; });
  if (Puzzle().IsPlayTest()) button.ShowCost(0);
}

void WordChainPuzzleScene::BeginPlay() { States.SwapState<Input>(); }

void WordChainPuzzleScene::UpdateTileSelection() {
  Parts.Board->UpdateTileSelection(Puzzle().CurrentTile());
  Parts.SendAnswerButton->SetInteractable(!Puzzle().Vitoria() && Puzzle().CanSubmitInput());
}

void WordChainPuzzleScene::SetTotalAttemptsText() {
  Parts.Mistakes->Show(TextKey::sudoku_mistakes, Puzzle().CurrentMistakes, Puzzle().MaximumMistakes());
}

Task<> WordChainPuzzleScene::PlayVictoryAnimation() {
  PlaySfx(Play::Audio::Win);
  co_await Parts.Board->PlayWin();
}

// Losing has a sound but no motion, so the task is already complete when it is returned.
Task<> WordChainPuzzleScene::PlayLoseAnimation() {
  PlaySfx(Play::Audio::Lose);
  return Ready();
}

}
