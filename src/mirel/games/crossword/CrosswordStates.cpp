/*
 * Turns the player's input into moves on the puzzle and shows what came of them. Moves that can
 * change letters end in AfterMove, which redraws, saves and, when the puzzle is finished, swaps to
 * the finished state; moves of the cursor only redraw. Beside this runs a chain of delayed
 * reminders: while the grid is full but not finished, Remind leads to CheckIncorrectAttempt, which
 * raises the alarm and plans the next reminder. The counter latestReminder_ lets only the newest
 * one act.
 */
#include "mirel/games/crossword/CrosswordStates.h"

#include "mirel/play/keyboard/InputController.h"
#include "mirel/play/states/ConfirmHelpOffState.h"
#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/SpendStates.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/config/ConfigService.h"
#include "pelto/text/TextKeys.h"
#include "pelto/util/Lists.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/time/WallClock.h"

namespace Mirel::Crossword {

using Play::Audio;
using Input = CrosswordDefaultGameplayState;

static double Now() { return Engine::Current().Time.Time(); }

void Input::Init() {
  // Starts at the timer's present value, not at zero, so time already played isn't charged to the
  // first entry.
  focusStart_ = Scene().Timer->GetPuzzleDuration();
  RemindAfter(StartFeedback);
}

void Input::InputLetter(const std::string& letter) {
  Scene().NoticePause();
  auto result = Puzzle().HandleInput(letter);
  AfterMove(result);
  // An input that changed nothing raises no alarm. While the cursor waits, the player gets 1.2
  // seconds before the check, otherwise it comes at once. Both ways do nothing unless the grid is
  // full and unfinished.
  if (result.Changed) Puzzle().CursorWaits() ? RemindAfter(StartFeedback) : CheckIncorrectAttempt();
}

// A held key erases only within the entry. Otherwise it would empty the whole grid within seconds.
void Input::EraseTile() { AfterMove(Puzzle().HandleEraseInput(/*staysInEntry=*/Scene().InputController->KeyIsHeld)); }

void Input::ChangeWordDirection() {
  auto& puzzle = Puzzle();
  // Sent before the turn, so the event names the entry that the player is leaving.
  Scene().GetService<Analytics::MirelAnalyticsService>().word_direction_button_click(
      puzzle, {.CifraId = puzzle.SelectedCifra().CifraId,
               .Width = puzzle.Width,
               .Height = puzzle.Height,
               .Difficulty = int(puzzle.Difficulty),
               .GridId = puzzle.GridId});
  // Selecting the tile that is already selected turns the direction.
  OnClickCurrentCifra();
}

void Input::OnClickTile(Coordinates place) {
  Puzzle().HandleTileSelection(place);
  Scene().RefreshBoard();
}

void Input::MoveCursor(CifraDirection direction, int step) {
  Puzzle().MoveCursor(direction, step);
  Scene().RefreshBoard();
}

void Input::NavigateCifra(bool forward) {
  auto now = Scene().Timer->GetPuzzleDuration();
  // The exchange restarts the measurement even if no skip is counted. With arrivals at 10, 11.5
  // and 13.5 seconds, the first entry lasted 1.5 and isn't skipped, the second lasted 2 and is.
  // This must come before the selection moves, or the skip would go to the new entry.
  if (now - std::exchange(focusStart_, now) >= TimeSpan::FromSeconds(SecondsToSkip))
    Puzzle().CurrentCifraAnalyticsStatistics().RegisterSkip();

  forward ? Puzzle().SelectNextCifra() : Puzzle().SelectPreviousCifra();
  Scene().RefreshBoard();
}

void Input::OnClickAutoCheck() {
  if (Puzzle().IsDailyHard())
    return Scene().Feedback->ShowFeedback(TextKey::toast_hard_mode_crossword, 1.5f, FeedbackViewColor::Red);
  // Only switching the check off asks for confirmation. Switching it on happens at once.
  if (!Puzzle().AutoCheckOn()) return ChangeAutoCheck();
  States().PushState<Play::ConfirmHelpOffState>(
      TextKey::modal_disable_autocheck_title, TextKey::modal_disable_autocheck_text, Callback(&Input::ChangeAutoCheck));
}

void Input::ChangeAutoCheck() {
  // Allows one change a second and silently drops the others, even a confirmed one.
  if (Now() < nextAutoCheckChange_) return;
  nextAutoCheckChange_ = Now() + 1;

  bool on = !Puzzle().AutoCheckOn();
  Scene().PlaySfx(on ? Audio::Lock : Audio::Unlock);
  Scene().Parts.PowerUps->AutoCheckButton->Show(on);
  Scene().GetService<Config::ConfigService>().UpdateCrosswordAutoCheckLocalConfig(on);
  // The toggle gives a result like any move, so entries that it validates are heard and saved, and
  // it can finish the puzzle.
  AfterMove(Puzzle().ToggleAutoCheck(on));
  RemindAfter(StartFeedback);
}

void Input::OnClickRevealTile() {
  // A validated tile already has its correct letter, so revealing it would spend a power-up for
  // nothing.
  if (Puzzle().SelectedTile().Validated)
    return Scene().Feedback->ShowFeedback(TextKey::gameplay_tooltip_reveal_letter, 3, FeedbackViewColor::Red);
  States().PushState<Play::ConfirmPowerUpState>(Scene().RevealLetterSink(), Callback(&Input::RevealTile));
}

void Input::OnClickLetterBomb() {
  States().PushState<Play::ConfirmPowerUpState>(Scene().LetterBombSink(), Callback(&Input::LetterBomb));
}

// The flag is ignored: the effect is the same whether or not an ad was watched. The use is
// registered before the move, so that the save in AfterMove includes it. LetterBomb does likewise.
void Input::RevealTile(bool) {
  Puzzle().RegisterPowerUpUse();
  AfterPowerUp(Puzzle().RevealTile());
}

void Input::LetterBomb(bool) {
  Puzzle().RegisterPowerUpUse();
  AfterPowerUp(Puzzle().LetterBomb(Scene().LetterBombSize(), Rng()));
}

void Input::AfterPowerUp(MoveResult result) {
  if (result.Changed) Scene().PlaySfx(Audio::PowerUp);
  AfterMove(result);
  RemindAfter(StartFeedback);
}

void Input::AfterMove(MoveResult result) {
  Scene().RefreshBoard();
  if (result.NewCifraValidated) Scene().PlaySfx(Audio::Correct);
  // A result without a changed letter or a new validation leaves nothing worth saving.
  if (result.Changed || result.NewCifraValidated) Scene().SavePuzzle();
  if (!Puzzle().PuzzleFinished()) return;

  Puzzle().AnalyticsStatistics.FinishedDateTimeOffset = DateTimeOffset(WallClock::UtcNow());
  States().SwapState<Play::PuzzleFinishedState>();
}

void Input::RemindAfter(float seconds) {
  // Counts up even if no reminder follows, so a call also cancels the one that is pending.
  latestReminder_++;
  if (Puzzle().IsCompletedButNotFinished()) Scene().Run(Remind(seconds, latestReminder_));
}

Task<> Input::Remind(float seconds, int reminder) {
  co_await Seconds(seconds);
  // If reminder 4 is waiting when RemindAfter starts number 5, then 4 wakes up, sees 5 and ends.
  if (reminder != latestReminder_) co_return;
  // When another state is on top, such as a confirmation, the alarm isn't shown over it. A new
  // attempt follows 20 seconds later.
  if (States().CurrentState().get() == this) co_return CheckIncorrectAttempt();
  RemindAfter(FeedbackCooldown);
}

void Input::CheckIncorrectAttempt() {
  // The grid may have been corrected or partly erased since the reminder was planned, so the
  // condition is tested again. The cooldown keeps quick typing in a full grid from repeating the
  // alarm.
  if (!Puzzle().IsCompletedButNotFinished() || Now() < nextAlarm_) return;
  nextAlarm_ = Now() + Wire::PuzzleConfigCrosswordModel::GameNotFinishedAnimationCooldown;
  Puzzle().CompletedButNotFinishedEventSent = true;

  Scene().Parts.Board->AnimatePuzzleWrong();
  // The hard puzzle refuses auto-check, so the button isn't suggested there.
  if (!Puzzle().IsDailyHard()) Scene().Parts.PowerUps->AutoCheckButton->Blink();
  Scene().Feedback->ShowFeedback(TextKey::almost_there_modal_text, 3, FeedbackViewColor::Red);
  RemindAfter(FeedbackCooldown);
}

void Input::OnApplicationPause() {
  Puzzle().AnalyticsStatistics.TimesAppLostFocus++;
  // Time away isn't playing time, and so it doesn't turn an entry into a skipped one either.
  Scene().Timer->Pause();
}

void Input::OnDebugWinPuzzle() {
  for (auto& tile : Puzzle().Tiles) tile.Reveal();
  // Claims a change so that the revealed grid is saved before the finish.
  AfterMove({.Changed = true});
}

}
