/*
 * Runs the dialog in which a player picks the regular, hard or unlimited puzzle of a game. Init
 * wires the buttons, and Offer either opens the dialog at once or first shows the calendar dialog,
 * which opens it on closing. Open stores the offer in offer_, from which the buttons are drawn and
 * puzzles are loaded. The flag isOpen_ guards loading and hiding, so presses that arrive once Hide
 * has begun do nothing.
 */
#include "mirel/screens/home/picker/SelectModalityController.h"

#include "mirel/screens/home/calendar/NewCalendarOnboardingModalController.h"
#include "mirel/screens/home/picker/ModalityButtonController.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/calendar/CalendarIncentiveService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/locale/DateWords.h"
#include "mirel/services/locale/NumberWords.h"
#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/controls/RingBarView.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/OverlayVfx.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/time/WallClock.h"
#include "platform/ui/Visual.h"

namespace Mirel::Home {

namespace {

struct Labels {
  TextKey For(PuzzleStatus status) const {
    if (status == PuzzleStatus::Completed) return Completed;
    return status == PuzzleStatus::Started ? Started : NotStarted;
  }

  TextKey NotStarted, Started, Completed;
};

constexpr Labels DailyLabels{TextKey::select_modality_daily_button, TextKey::select_modality_resume_daily_button,
                             TextKey::select_modality_complete_daily_button};
constexpr Labels HardLabels{TextKey::select_modality_hard_button, TextKey::select_modality_resume_hard_button,
                            TextKey::select_modality_complete_hard_button};
// Completed isn't set because ShowButtons asks only for Started or NotStarted.
constexpr Labels UnlimitedLabels{TextKey::select_modality_unlimited_button,
                                 TextKey::select_modality_resume_unlimited_button};

// A game with a hard mode counts as done only when both modes are finished. An offer for another
// day doesn't count, however complete it is.
bool IsTodayDone(const GameOffer& offer) {
  auto& game = offer.DailyStatus;
  return offer.Date == WallClock::Today() && game.DailyStatus == PuzzleStatus::Completed &&
         (!game.HasHardMode() || game.HardModeStatus == PuzzleStatus::Completed);
}

bool ShowsXp(const Wire::ConfigModel& config) { return config.Global.CardTagXpType != Wire::CardTagXpType::NoTag; }

}

void SelectModalityController::Statistic::Show(std::string value, float fill) {
  Value->SetText(std::move(value));
  Ring->Init(fill);
}

void SelectModalityController::Init(Play::GameLoadManager& gameLoadManager, IGenericSceneManager& screen) {
  BaseModalController::Init();
  gameLoadManager_ = gameLoadManager;
  screen_ = &screen;

  Parts.DailyButton->SetClick([this] { LoadDailyPuzzle(PuzzleDifficulty::Easy, offer_.DailyStatus.DailyStatus); });
  Parts.UnlimitedButton->SetClick([this] { LoadUnlimitedPuzzle(); });
  // Detach lets the hiding run on after the click has returned, as nothing here awaits it.
  Parts.CloseButton->SetClick([this] { Hide().Detach(); });
  Parts.OverlayClickArea->SetClick([this] { Hide().Detach(); });
  Parts.Overlay->Init(*Parts.Overlay->Find<Visual>());
  // The click area and the whole node stay off until Open, so the dialog starts out hidden.
  Parts.OverlayClickArea->SetActive(false);
  Owner().SetActive(false);
}

void SelectModalityController::Offer(const GameOffer& offer) {
  auto& incentive = screen_->GetService<Calendar::CalendarIncentiveService>();
  if (!IsTodayDone(offer) || !incentive.CanShowModal()) return Open(offer);

  // The action keeps its own copy of the offer, since the caller's may be gone by the time the
  // calendar dialog closes.
  screen_->LegacyPushOverlay(CalendarIncentiveModal([this, offer] { Open(offer); }));
  incentive.CountView();
}

void SelectModalityController::Open(const GameOffer& offer) {
  // Set first, so that an earlier Hide that is still waiting sees the dialog open again and leaves
  // the node active.
  isOpen_ = true;
  Owner().SetActive(true);
  Describe(offer, screen_->GetService<Config::ConfigService>().Config());
  Parts.OverlayClickArea->SetActive(true);
  Parts.Overlay->Enter();
  Show();
}

Task<> SelectModalityController::Hide() {
  // Reads and clears the flag in one step, so a second press on the close button or beside the
  // dialog ends here and isn't reported twice.
  if (!std::exchange(isOpen_, false)) co_return;

  screen_->GetService<Analytics::MirelAnalyticsService>().card_back_home();
  Parts.OverlayClickArea->SetActive(false);
  Parts.Overlay->Exit();
  Parts.Feedback->ForceHide();
  co_await BaseModalController::Hide();
  // During the wait the dialog may have been removed or opened again. Turning the node off in the
  // second case would hide the new offer.
  if (!Gone() && !isOpen_) Owner().SetActive(false);
}

void SelectModalityController::Describe(const GameOffer& offer, const Wire::ConfigModel& config) {
  // Stored before anything is drawn, because the three methods called at the end read offer_ and
  // not the parameter.
  offer_ = offer;
  auto& game = FactsOf(offer.DailyStatus.Type);
  Parts.GameIcon->SetSprite(DsImageComponent(fmt::format("{}-card", game.Name)));
  Parts.GamePatch->SetColor(DsColorComponent(fmt::format("{}-wash", game.Name)));
  Parts.Title->SetTextKey(game.Title);
  Parts.Date->SetText(DateWords(offer.Date));
  ShowStatistics();
  ShowButtons(config);
  ShowHardButton(config);
}

// Each ring shows a count as a share of the games played: a best run of 12 in 48 games fills 0.25.
// With no games the share is 0, which avoids a division by zero, and the ring for the total is
// full from the first game on.
void SelectModalityController::ShowStatistics() {
  auto& games = *offer_.GameStatistic;
  auto show = [&](Statistic& statistic, int count) {
    statistic.Show(std::to_string(count), games.GamesPlayed > 0 ? float(count) / float(games.GamesPlayed) : 0);
  };
  show(Parts.TotalPlayed, games.GamesPlayed);
  show(Parts.CurrentWin, games.CurrentWinSequence);
  show(Parts.BestWin, games.BestWinSequence);
  // The words get the percentage without its fraction, while the ring gets it divided by 100: 62.5
  // becomes 62 and 0.625.
  Parts.WinPercent.Show(PercentWords(int(games.WinPercent)), float(games.WinPercent / 100));
}

void SelectModalityController::ShowButtons(const Wire::ConfigModel& config) {
  bool isToday = offer_.Date == WallClock::Today();
  auto daily = offer_.DailyStatus.DailyStatus;
  // The tag needs both a config that wants tags and a win that hasn't been counted yet. Its value
  // depends on the day: DailyWin for today, CalendarWin for any other.
  Parts.DailyButton->Show(daily, ShowsXp(config) && !offer_.DailyCounted,
                          isToday ? config.Level.DailyWin : config.Level.CalendarWin);
  Parts.DailyButton->SetLabel(DailyLabels.For(daily));

  // Unlimited play has no finished state here, so its button never takes the done look.
  auto unlimited = offer_.HasUnlimitedProgress ? PuzzleStatus::Started : PuzzleStatus::NotStarted;
  Parts.UnlimitedButton->Show(unlimited, ShowsXp(config), config.Level.UnlimitedWin);
  Parts.UnlimitedButton->SetLabel(UnlimitedLabels.For(unlimited));
}

// Tests the locks in order and stops at the first that applies, so a player who fails both is told
// about the level. With a level of 5 to unlock, a player at 4 is locked out, while one at 5 goes
// on to the second test, which asks for at least one game played.
void SelectModalityController::ShowHardButton(const Wire::ConfigModel& config) {
  auto& button = *Parts.HardModeButton;
  button.SetActive(config.Global.HardMode.Enabled && offer_.DailyStatus.HasHardMode());

  if (int level = config.Global.HardMode.LevelToUnlock; offer_.PlayerLevel < level)
    return LockHardButton(Filled(TextKey::modal_play_game_mode_hard_tag_level, level),
                          Filled(TextKey::hard_mode_button_locked_tooltip, level));
  if (offer_.GameStatistic->GamesPlayed < 1)
    return LockHardButton(TextKey::modal_play_game_mode_hard_tag,
                          TextKey::modal_play_game_mode_hard_after_regular_tooltip);

  auto status = offer_.DailyStatus.HardModeStatus;
  bool isToday = offer_.Date == WallClock::Today();
  button.Show(status, ShowsXp(config) && !offer_.HardCounted,
              isToday ? config.Level.HardModeDailyWin : config.Level.HardModeCalendarWin);
  button.SetLabel(HardLabels.For(status));
  // Replaces the action on each call, because an earlier offer may have left the explanation from
  // LockHardButton on the button.
  button.SetClick([this, status] { LoadDailyPuzzle(PuzzleDifficulty::Hard, status); }, /*force=*/true);
}

void SelectModalityController::LockHardButton(const Words& label, Words reason) {
  // Holds its own copy of the reason, since it runs on a later press, when this call has long
  // returned.
  auto explain = [this, reason] { Parts.Feedback->ShowFeedback(reason, /*seconds=*/4, FeedbackViewColor::Green); };
  Parts.HardModeButton->BlockSimple();
  Parts.HardModeButton->SetLabel(label);
  Parts.HardModeButton->SetClick(explain, /*force=*/true);
}

// Game and date come from offer_, while the status comes from the button: the regular one is read
// at the press, the hard one when the button was drawn.
void SelectModalityController::LoadDailyPuzzle(PuzzleDifficulty difficulty, PuzzleStatus status) {
  if (!isOpen_) return;
  gameLoadManager_->RequestLoadDailyPuzzle({.Type = offer_.DailyStatus.Type,
                                            .Date = offer_.Date,
                                            .Difficulty = difficulty,
                                            .Status = status,
                                            .DailyFinished = offer_.DailyFinished},
                                           OriginScreen::Home);
}

// Passes only the game, as an unlimited puzzle doesn't belong to the offer's date.
void SelectModalityController::LoadUnlimitedPuzzle() {
  if (isOpen_) gameLoadManager_->RequestLoadUnlimitedPuzzle(offer_.DailyStatus.Type, OriginScreen::Home);
}

}
