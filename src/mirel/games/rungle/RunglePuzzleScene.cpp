/*
 * Connects the puzzle with the board, the ladder, the counters and the power-up buttons. SetUp
 * binds the controls of the puzzle's mode, then the keys and tiles that both modes share, and
 * draws the puzzle; BeginPlay chooses the first state. Clicks and letters are not handled here but
 * sent on to RungleTileState. Draw and UpdateCounters only read the puzzle, so change the puzzle
 * first and then call them.
 */
#include "mirel/games/rungle/RunglePuzzleScene.h"

#include "mirel/games/rungle/RungleGame.h"
#include "mirel/games/rungle/RungleStates.h"
#include "mirel/play/keyboard/InputController.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/header/DropdownsController.h"
#include "mirel/widgets/header/HeaderController.h"
#include "pelto/text/TextKeys.h"
#include "wire/config/PuzzleConfig.h"

namespace Mirel::Rungle {

using Input = RungleTileState;
using enum Coins::CoinsSinkType;

void RunglePuzzleScene::SetUp() {
  if (Puzzle().IsMistakesMode)
    SetUpMistakesMode();
  else
    SetUpTimeMode();
  BindKeys();
  Board().OnClickTile.Subscribe(*this, States.Sender(&Input::ClickTile));
  Draw(Puzzle());
  UpdatePowerUpButtons();
}

void RunglePuzzleScene::SetUpMistakesMode() {
  // This mode has no countdown. The flag must be set before Draw and BeginPlay read it, or the
  // board would get no word and RungleBeginState would run.
  Puzzle().PuzzleStarted = true;
  MistakesMode.HintButton->Init(CoinsSink(NewRungleRevealLetter), States.Sender(&Input::OnMistakeModeHint));
  MistakesMode.RevealButton->Init(CoinsSink(NewRungleSkip), States.Sender(&Input::OnMistakeModeRevealAnswer));
}

void RunglePuzzleScene::SetUpTimeMode() {
  auto& clock = *TimeMode.Clock;
  clock.SetupGameplayData(*Timer, Puzzle(), Puzzle().IsDailyHard() ? PuzzleConfig().RungleHard : PuzzleConfig().Rungle);
  clock.HighlightDue.Subscribe(*this, [this] { HighlightTile(); });
  clock.GameOver.Subscribe(*this, States.Sender(&Input::CheckGameResult));
  // The menu must not say that the puzzle is saved, because a timed puzzle starts anew.
  Header->Parts.Dropdowns->Parts.BackButton->SetLabel(TextKey::puzzle_complete_home_button);
  TimeMode.SkipButton->Init(CoinsSink(RungleSkip), States.Sender(&Input::OnSkip));
  // Coins can come or go during play, and with them the right to skip.
  GetService<Coins::WalletService>().WalletChange.Subscribe(*this, [this](int, bool, bool) { UpdatePowerUpButtons(); });
}

void RunglePuzzleScene::BindKeys() {
  InputController->Init(*this, Play::KeyboardType::Rungle);
  InputController->InputLetter.Subscribe(*this, States.Sender(&Input::InputLetter));
  InputController->MoveSelection.Subscribe(*this, States.Sender(&Input::MoveSelection));
}

void RunglePuzzleScene::BeginPlay() {
  if (Puzzle().PuzzleStarted)
    States.SwapState<RungleTileState>();
  else
    States.SwapState<RungleBeginState>();
}

Tutorial::PuzzleOnboardingConfig RunglePuzzleScene::Tutorials() const {
  auto tutorials = RungleTutorials();
  if (!Puzzle().IsMistakesMode) {
    tutorials.Regular = TimedTutorial();
    tutorials.VideoOf = PuzzlePlayMode::DailyHard;
  }
  return tutorials;
}

void RunglePuzzleScene::Draw(const RunglePuzzle& puzzle) {
  bool timed = !puzzle.IsMistakesMode;
  TimeMode.Status->SetActive(timed);
  TimeMode.SkipButton->SetActive(timed);
  MistakesMode.Status->SetActive(!timed);
  MistakesMode.HintButton->SetActive(!timed);
  MistakesMode.RevealButton->SetActive(!timed);

  UpdateCounters(puzzle);
  Parts.Ladder->Show(puzzle);
  Board().Init(puzzle.Tamanho);
  // Before the start the board has tiles but no word; RungleBeginState::Start puts it there when
  // the countdown ends.
  if (puzzle.PuzzleStarted) Board().SetWord(puzzle.CurrentWord());
  // Brings back the mark of a hint that was already paid for in this phase.
  if (puzzle.ShowingHint) Board().HighlightTile(puzzle.FaseAtual().LetraTrocadaIndice);
}

void RunglePuzzleScene::UpdateCounters(const RunglePuzzle& puzzle) {
  int phase = puzzle.PhaseNumber(), phases = puzzle.PhaseCount();
  // With 2 of 8 words completed this shows 3/8. After the last word it stays at 8/8.
  if (!puzzle.IsMistakesMode) return TimeMode.Phase->SetText(fmt::format("{}/{}", phase, phases));

  MistakesMode.Mistakes->Show(TextKey::rungle_mistake_mode_mistakes, puzzle.CurrentMistakes, puzzle.MaximumMistakes());
  MistakesMode.Phase->SetText(Filled(TextKey::rungle_mistake_mode_question, phase, phases));
}

void RunglePuzzleScene::HighlightTile() {
  // The clock asks for this on every frame once the phase has lasted long enough, so it must bear
  // being repeated.
  Puzzle().UsedHints = true;
  Board().HighlightTile(Puzzle().FaseAtual().LetraTrocadaIndice);
}

bool RunglePuzzleScene::CanSkip() const {
  return GetService<Coins::WalletService>().CanSpendCoins(CoinsSink(RungleSkip).CoinsValue);
}

void RunglePuzzleScene::UpdatePowerUpButtons() {
  // The hint button is coloured by whether this phase already has its hint, the skip button by
  // whether the player has enough coins.
  if (Puzzle().IsMistakesMode)
    MistakesMode.HintButton->SetButtonEnableColor(!Puzzle().ShowingHint);
  else
    TimeMode.SkipButton->SetButtonEnableColor(CanSkip());
}

Task<> RunglePuzzleScene::PlayVictoryAnimation() {
  PlaySfx(Play::Audio::Win);
  return Board().VictoryAnimation();
}

Task<> RunglePuzzleScene::PlayLoseAnimation() {
  PlaySfx(Play::Audio::Lose);
  return Ready();
}

}
