/*
 * Runs the game as a stack of states. RungleBeginState counts down and then gives way to
 * RungleTileState, which takes the input, judges letters and moves from phase to phase. When
 * mistakes or time run out, it pushes RungleCheckGameResultState, which offers more of them for
 * coins. States on top come and go, and Resume then checks the result again, so changes made in
 * the meantime are noticed.
 */
#include "mirel/games/rungle/RungleStates.h"

#include "mirel/play/keyboard/InputController.h"
#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/WaitState.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/widgets/sound/AudioManager.h"
#include "pelto/text/TextKeys.h"
#include "platform/assets/Assets.h"
#include "platform/motion/Sequence.h"
#include "platform/text/Letters.h"
#include "platform/text/Utf.h"
#include "wire/config/PuzzleConfig.h"

namespace Mirel::Rungle {

using Play::Audio, Play::CoinsSinkType, Play::MoreMistakesV2State;

constexpr float InputCooldown = 0.2f;  // how many seconds the game waits after a wrong letter
// After this many seconds without a letter, the first typed letter counts as the answer.
constexpr float TypingPause = 0.5f;

void RungleBeginState::Init() {
  // Start() calls the matching Continue().
  Scene().Suspend();
  Sequence countdown(*this);
  // Shows 3 at once, 2 after one second and 1 after two; the game starts after three.
  for (int seconds : {3, 2, 1}) countdown.Call([this, seconds] { Count(seconds); }).Wait(1);
  countdown_ = countdown.OnComplete([this] { Start(); });
}

// The countdown must be stopped. Otherwise it would start the game while the state of the interstitial is open.
void RungleBeginState::OnBackRequested() {
  countdown_.Kill();
  GoBackScene();
}

void RungleBeginState::OnClickSettings() {
  countdown_.Kill();
  OpenSettings();
}

void RungleBeginState::Count(int seconds) {
  Scene().Parts.Ladder->ShowCountdown(seconds);
  Scene().GetManager<Sound::AudioManager>().PlaySfx(Assets::Current().Get<AudioClip>("sounds/countdown.ogg"));
}

void RungleBeginState::Start() {
  // Must come before Show, which hides the clue until the puzzle has started.
  Puzzle().PuzzleStarted = true;
  Scene().Parts.Ladder->Show(Puzzle());
  Scene().Board().SetWord(Puzzle().CurrentWord());
  Scene().Continue();
  States().SwapState<RungleTileState>();
}

void RungleTileState::Resume() {
  typed_.clear();
  CheckGameResult();
}

void RungleTileState::ClickTile(int index) {
  // Letters still waiting belong to the tile selected before, so they are judged before the
  // selection changes.
  JudgeTyped();
  place_ = index;
  Scene().Board().SetSelectedTile(index);
}

void RungleTileState::MoveSelection(int by) { ClickTile(Play::NextPlace(place_, by, Puzzle().Tamanho)); }

void RungleTileState::InputLetter(const std::string& letter) {
  auto index = Scene().Board().SelectedTile();
  if (!index) return Scene().ShowError(TextKey::rungle_tile_not_selected);
  // A letter that is right for the selected tile is judged at once, even in the middle of a word.
  if (!Scene().InputController->IsTyping || Puzzle().IsNewLetter(letter, *index)) return Judge(letter, *index);

  // Many players type the whole word, of which only the new letter counts.
  typed_ += letter;
  auto& phase = Puzzle().FaseAtual();
  // The typed letters can no longer become the answer, so the last one is judged by itself on the
  // selected tile.
  if (!Puzzle().BeginsAnswer(typed_)) return Judge(letter, *index);
  // The whole answer counts wherever the selection is. If CORD becomes COLD and tile 0 is
  // selected, C, O and L wait, and D completes the word; then L is judged at index 2.
  if (Letters(typed_).Count() == Puzzle().Tamanho) return Judge(phase.LetraTrocada, phase.LetraTrocadaIndice);
  // Each further letter starts the pause anew.
  typingPause_.Kill();
  typingPause_ = Sequence(*this).Wait(TypingPause).Call([this] { States().Send(&RungleTileState::JudgeTyped); });
}

void RungleTileState::JudgeTyped() {
  if (typed_.empty()) return;
  // Takes the first letter, not the first byte, as a letter can be several bytes long in UTF-8.
  if (auto index = Scene().Board().SelectedTile()) Judge(ToUtf8(Letters(typed_)[0]), *index);
}

void RungleTileState::Judge(const std::string& letter, int index) {
  // Emptied before the letter is used, so callers must not pass typed_ itself.
  typed_.clear();
  typingPause_.Kill();
  // The judgement may come before the player has finished the word: in COLD with tile 2 selected,
  // L already decides, and D is still to come.
  Scene().DropRestOfTyping();
  if (Puzzle().ValidarPalavra(letter, index)) {
    Puzzle().AvancarFase();
    return GoToNextLevel();
  }

  Scene().SavePuzzle();
  Scene().PlaySfx(Audio::Incorrect);
  Scene().Board().OnWrongAnswer(index, letter);
  Scene().Parts.Ladder->Feedback(/*correct=*/false);
  Scene().UpdateCounters(Puzzle());
  // The result isn't checked here. Resume does that after the wait, and so the last allowed
  // mistake leads to the offer.
  States().PushState<Play::WaitState>(InputCooldown);
}

void RungleTileState::GoToNextLevel() {
  auto& scene = Scene();
  // The puzzle has already moved on when this method is called, so the solved phase is one back:
  // after the first word WordsCompleted is 1 and the index 0.
  auto& solved = Puzzle().Fases.at(Puzzle().WordsCompleted - 1);
  scene.SavePuzzle();
  scene.PlaySfx(Audio::Correct);
  scene.Board().OnCorrectAnswer(solved.LetraTrocadaIndice, solved.Resposta);
  scene.Parts.Ladder->Feedback(/*correct=*/true);
  scene.Parts.Ladder->Climb(Puzzle());
  scene.TimeMode.Clock->ResetHighlightTimer();
  scene.UpdateCounters(Puzzle());
  scene.UpdatePowerUpButtons();
  CheckGameResult();
}

void RungleTileState::CheckGameResult() {
  // The win is checked first, so a last word that is solved just as the time runs out still wins.
  if (Puzzle().Vitoria()) return States().PushState<Play::PuzzleFinishedState>();
  // In the mistakes mode the clock was never set up, and TimeIsUp() is false.
  if (Puzzle().TooManyMistakes() || Scene().TimeMode.Clock->TimeIsUp())
    States().PushState<RungleCheckGameResultState>();
}

void RungleTileState::OnSkip() {
  if (Scene().CanSkip()) return States().PushState<RungleSkipPowerUpUseState>(Callback(&RungleTileState::Skip));

  auto& analytics = Scene().GetService<Analytics::MirelAnalyticsService>();
  analytics.powerup_unable(Analytics::PowerUpAnalyticType::RungleSkipWord, Puzzle());
  Scene().ShowError(TextKey::rungle_no_coins);
}

void RungleTileState::OnMistakeModeHint() {
  // One hint per phase is enough, so a second click costs nothing. AvancarFase clears the flag.
  if (Puzzle().ShowingHint)
    return Scene().Feedback->ShowFeedback(TextKey::rungle_mistake_mode_hint_used, 2.5f, FeedbackViewColor::Green);
  States().PushState<Play::ConfirmPowerUpState>(CoinsSinkType::NewRungleRevealLetter,
                                                Callback(&RungleTileState::ShowHint));
}

void RungleTileState::OnMistakeModeRevealAnswer() {
  States().PushState<Play::ConfirmPowerUpState>(CoinsSinkType::NewRungleSkip, Callback(&RungleTileState::Skip));
}

void RungleTileState::ShowHint(bool) {
  Puzzle().ShowHint();
  Scene().HighlightTile();
  // Selects the tile as well, so that the player only has to type the letter.
  ClickTile(Puzzle().FaseAtual().LetraTrocadaIndice);
  Scene().SavePuzzle();
  Scene().PlaySfx(Audio::PowerUp);
  Scene().UpdatePowerUpButtons();
}

void RungleTileState::Skip(bool) {
  // This already moves to the next phase; GoToNextLevel only saves and shows it. Skipping the last
  // phase wins the puzzle.
  Puzzle().Skip();
  GoToNextLevel();
}

void RungleTileState::OnDebugWinPuzzle() {
  Puzzle().WordsCompleted = Puzzle().PhaseCount();
  GoToNextLevel();
}

void RungleTileState::OnDebugLosePuzzle() {
  if (!Puzzle().IsMistakesMode) return PlayState::OnDebugLosePuzzle();
  // Uses up the mistakes, so that the usual check leads to the usual offer.
  Puzzle().CurrentMistakes = Puzzle().MaximumMistakes();
  Scene().UpdateCounters(Puzzle());
  CheckGameResult();
}

void RungleCheckGameResultState::Init() {
  if (Puzzle().IsMistakesMode)
    OfferMoreMistakes();
  else
    OfferMoreTime();
}

void RungleCheckGameResultState::OfferMoreMistakes() {
  auto accept = [this] {
    // The purchase has raised the maximum, which the counter shows.
    Scene().UpdateCounters(Puzzle());
    States().PopState();
  };
  States().PushState<MoreMistakesV2State>(
      MoreMistakesV2State::Offer{.SinkType = CoinsSinkType::NewRungleMoreMoves,
                                 .MoreMoves = Puzzle().MoreMovesValue,
                                 .GiveMoreMoves = [this] { Puzzle().GetMoreMoves(); },
                                 .AcceptAction = accept,
                                 .BodyText = TextKey::sudoku_more_mistakes_body});
}

// Hard puzzles get the same extra time as regular ones.
void RungleCheckGameResultState::OfferMoreTime() {
  auto seconds = float(Scene().PuzzleConfig().Rungle.MoreTime.TotalSeconds());
  auto accept = [this] {
    Scene().Board().SetSelectedTile({});
    States().PopState();
  };
  States().PushState<MoreMistakesV2State>(
      MoreMistakesV2State::Offer{.SinkType = CoinsSinkType::RungleMoreTime,
                                 .MoreMoves = int(seconds),
                                 .GiveMoreMoves = [this, seconds] { Puzzle().AddMoreTime(seconds); },
                                 .AcceptAction = accept});
}

void RungleSkipPowerUpUseState::Init() {
  // Both ways out, paying and closing the offer, must call Continue(), or the clock would stay
  // stopped.
  Scene().Suspend();
  SpendCoins();
}

void RungleSkipPowerUpUseState::OnSpendCoins(bool watchedAd) {
  Scene().Continue();
  skip_(watchedAd);
}

void RungleSkipPowerUpUseState::OnCloseNoCoinsOffer() {
  Scene().Continue();
  States().PopState();
}

}
