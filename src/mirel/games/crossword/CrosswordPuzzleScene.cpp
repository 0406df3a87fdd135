/*
 * Connects the crossword puzzle with its board, clue, power-ups and keyboard. SetUp prepares the
 * puzzle and then binds presses and keys to the gameplay state, which BeginPlay swaps in; they
 * reach it through States. Enter is handled in the scene, which uses the time since the last key
 * to decide whether the entry before is still being typed. The regular and the mini game share
 * this scene, so the coin sinks, the bomb size and the tray colour depend on the puzzle's type.
 */
#include "mirel/games/crossword/CrosswordPuzzleScene.h"

#include "mirel/games/crossword/CrosswordStates.h"
#include "mirel/play/keyboard/InputController.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/values/GameFacts.h"
#include "pelto/design/DsImageSolid.h"
#include "platform/frame/Engine.h"
#include "platform/input/KeyboardShortcuts.h"

namespace Mirel::Crossword {

using Input = CrosswordDefaultGameplayState;
using enum Coins::CoinsSinkType;

void CrosswordPuzzleScene::SetUp() {
  // This comes first, because the auto-check button and the clue are set from the puzzle's state.
  Puzzle().SetupPuzzle(GetService<Config::ConfigService>().LocalGameConfig().CrosswordsAutoCheckOn);
  SetUpPowerUps();
  BindKeyboard();
  BindHint();
  // The template builds the tray for the regular crossword, so the colour is set again here to fit
  // the type. A type named "x" gets the colour "x-wash".
  Parts.Tray->SetColor(DsColorComponent(fmt::format("{}-wash", FactsOf(Puzzle().Type()).Name)));

  Parts.Board->OnClickTile.Subscribe(*this, States.Sender(&Input::OnClickTile));
  Parts.Board->CreateBoard(Puzzle());
  Parts.Board->Entry().Detach();
  RefreshBoard();
}

void CrosswordPuzzleScene::SetUpPowerUps() {
  auto& bar = *Parts.PowerUps;
  bar.RevealTileButton->Init(CoinsSink(RevealLetterSink()), States.Sender(&Input::OnClickRevealTile));
  bar.LetterBombButton->Init(CoinsSink(LetterBombSink()), States.Sender(&Input::OnClickLetterBomb));
  bar.AutoCheckButton->SetClick(States.Sender(&Input::OnClickAutoCheck));

  auto& bomb = PuzzleConfig().Crossword.PowerUpLetterBomb;
  bar.ConfigLetterBomb(bomb.Enabled, LetterBombSize());
  bar.AutoCheckButton->Show(Puzzle().AutoCheckOn());
  // ToggleAutoCheck throws for these puzzles, so the button is locked. AutoCheckOn is false for
  // them whatever the player's setting.
  if (Puzzle().IsDailyHard()) bar.AutoCheckButton->Lock();
}

void CrosswordPuzzleScene::BindKeyboard() {
  auto& keys = *InputController;
  keys.Init(*this, Play::KeyboardType::Crosswords);
  keys.InputLetter.Subscribe(*this, States.Sender(&Input::InputLetter));
  keys.EraseTile.Subscribe(*this, States.Sender(&Input::EraseTile));
  keys.ChangeWordDirection.Subscribe(*this, States.Sender(&Input::ChangeWordDirection));
  Shortcuts->OnKey.Subscribe(*this, [this](const KeyPress& key) { OnKey(key); });
}

void CrosswordPuzzleScene::BindHint() {
  auto bind = [this](ButtonController& button, void (Input::*input)()) {
    // The handler runs after BindHint has returned, so it captures the member pointer by value.
    button.SetClick([this, input] {
      PlaySfx(Play::Audio::Turn);
      States.Send(input);
    });
  };
  bind(*Parts.Hint->PreviousCifraButton, &Input::OnClickPreviousCifra);
  bind(*Parts.Hint->HintTextButton, &Input::OnClickCurrentCifra);
  bind(*Parts.Hint->NextCifraButton, &Input::OnClickNextCifra);
}

void CrosswordPuzzleScene::OnKey(const KeyPress& key) {
  if (key.Which == Key::Enter) OnEnter();
  // An arrow across the cursor's direction only turns the cursor, so Left in a down entry takes a
  // second press to move.
  if (key.Which == Key::Left) States.Send(&Input::MoveCursor, CifraDirection::Across, -1);
  if (key.Which == Key::Right) States.Send(&Input::MoveCursor, CifraDirection::Across, +1);
  if (key.Which == Key::Up) States.Send(&Input::MoveCursor, CifraDirection::Down, -1);
  if (key.Which == Key::Down) States.Send(&Input::MoveCursor, CifraDirection::Down, +1);
}

// Whoever ends each word with Enter is in the next one already.
void CrosswordPuzzleScene::OnEnter() {
  // After a long pause this already ends the entry before, so EndCifraBefore returns false below
  // and Enter goes on to the next clue. If Enter follows quickly on a word that has just led on,
  // the selection stays.
  NoticePause();
  if (!Puzzle().EndCifraBefore()) Parts.Hint->NextCifraButton->ForceClick();
}

void CrosswordPuzzleScene::NoticePause() {
  double now = Engine::Current().Time.Time();
  // exchange stores the new time on each call, so a pause is measured from call to call. After a
  // call at 10.0, one at 11.4 changes nothing, while one at 11.6 ends the entry before.
  if (now - std::exchange(lastKey_, now) > TypingPause) Puzzle().EndCifraBefore();
}

void CrosswordPuzzleScene::BeginPlay() { States.SwapState<CrosswordDefaultGameplayState>(); }

void CrosswordPuzzleScene::RefreshBoard() {
  Parts.Board->RefreshBoard(Puzzle());
  // Once the grid is solved, the clue keeps its last text.
  if (!Puzzle().PuzzleFinished()) Parts.Hint->UpdateHintText(Puzzle(), Puzzle().SelectedCifra());
}

Coins::CoinsSinkType CrosswordPuzzleScene::RevealLetterSink() const {
  return Puzzle().IsMini() ? CrosswordMiniRevealLetter : CrosswordTradRevealLetter;
}

Coins::CoinsSinkType CrosswordPuzzleScene::LetterBombSink() const {
  return Puzzle().IsMini() ? CrosswordMiniLetterBomb : CrosswordTradLetterBomb;
}

int CrosswordPuzzleScene::LetterBombSize() const {
  auto& bomb = PuzzleConfig().Crossword.PowerUpLetterBomb;
  return Puzzle().IsMini() ? bomb.MiniSize : bomb.DefaultSize;
}

Task<> CrosswordPuzzleScene::PlayVictoryAnimation() {
  PlaySfx(Play::Audio::Win);
  Feedback->ForceHide();
  Parts.PowerUps->SetPuzzleFinishedState();
  return Parts.Board->AnimatePuzzleEnding();
}

Task<> CrosswordPuzzleScene::DidPause() {
  States.Send(&Input::OnApplicationPause);
  return BasePuzzleScene::DidPause();
}

Task<> CrosswordPuzzleScene::DidResume() {
  States.Send(&Input::OnApplicationResume);
  return Ready();
}

}
