/*
 * Wires up the home page, fills its cards from the selected day and keeps it on the current date.
 * OnInit connects the calendar to the cards and then starts FollowTheDate, which either logs in
 * for a new day or goes straight to the waiting dialogs. A click on a card gathers the puzzle's
 * state from several services and hands it to the picker.
 */
#include "mirel/screens/home/HomeTabPageController.h"

#include "mirel/play/Game.h"
#include "mirel/screens/home/HomeModalChain.h"
#include "mirel/screens/home/HomeTab.h"
#include "mirel/screens/home/HomeTutorialController.h"
#include "mirel/screens/home/SeasonalMissionNagController.h"
#include "mirel/screens/home/calendar/CalendarController.h"
#include "mirel/screens/home/cards/PuzzleCardHolderController.h"
#include "mirel/screens/home/picker/SelectModalityController.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/login/LoginService.h"
#include "mirel/services/puzzle/NewGameModeService.h"
#include "mirel/services/puzzle/PuzzleHubService.h"
#include "mirel/services/statistics/GameStatisticsService.h"
#include "mirel/widgets/dialogs/QuitGame.h"
#include "mirel/widgets/flame/UpdateFlameModalController.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "pelto/text/TextKeys.h"
#include "platform/frame/Wait.h"

namespace Mirel::Home {

using Analytics::MirelAnalyticsService;

Tabs::Tab HomeTab() {
  return {.Select = Tabs::TabSelect::Home,
          .Name = "HomeTab",
          .Icon = "home",
          .Title = TextKey::home_tab,
          .Page = HomeTabPageTemplate};
}

Task<> HomeTabPageController::OnInit() {
  // From here on the panels no longer belong to the page's own tree, so Destroyed has to remove
  // them.
  Parts.Panels->MoveTo(*Scene().PanelLayer);
  // Created first, because the picker and the chain share this one manager.
  auto& gameLoadManager = Owner().Add<Play::GameLoadManager>(Scene().GetApplication());
  Parts.Picker->Init(gameLoadManager, Scene());

  Parts.Calendar->Init(Scene());
  Parts.Calendar->DayChanged.Subscribe(*this, [this] { ShowCards(); });
  Parts.Calendar->Toggled.Subscribe(*this, [this](bool expanded) { CoverCards(expanded); });
  // Called directly as well, because the calendar was initialised before anything listened to
  // DayChanged.
  ShowCards();
  Parts.Cards->KeepPositionIn(Scene().SceneData().GamesPosition);

  Parts.Chain->Init(Scene(), gameLoadManager);
  Parts.Nag->Init(Scene());
  // Started last, because it may open dialogs at once and these need the initialised chain. It
  // isn't awaited, as its loop has no end.
  Run(FollowTheDate());
  return Ready();
}

// If the game is open at midnight, the page changes to the new day as soon as the player isn't doing anything on it.
Task<> HomeTabPageController::FollowTheDate() {
  constexpr double SecondsBetweenChecks = 0.5;
  auto& login = Scene().GetService<Account::LoginService>();
  // If the stored login is from another day, the dialogs wait for StartNewDay, which shows them
  // after the new login.
  if (login.IsFromAnotherDay())
    co_await StartNewDay();
  else
    ShowWhatWaits();

  // While a dialog is opening, the page seems to be at rest too. So two checks in a row must find it at rest.
  bool wasDue = false;
  while (true) {
    co_await RealSeconds(SecondsBetweenChecks);
    bool isDue = login.IsFromAnotherDay() && IsAtRest();
    if (isDue && wasDue) co_await StartNewDay();
    // If a dialog turns up between two checks, this becomes false and the count starts again. If
    // the day is still old after a login, it stays true, so the next check at rest tries again
    // half a second later.
    wasDue = isDue;
  }
}

// The login brings the calendar of the new day and the new state of the flame.
Task<> HomeTabPageController::StartNewDay() {
  auto& login = Scene().GetService<Account::LoginService>();
  co_await Loading::LoadUntilDone(Scene().GetApplication(), [&] { return login.Login(); });
  // The page may have been destroyed while the login was running, and then its parts can't be
  // used.
  if (Gone()) co_return;

  Scene().Header->UpdateFlame();
  Scene().Header->UpdateLevelHeader(/*playExpAnimation=*/false);
  Scene().Header->SilentUpdateWalletHeader();
  Scene().TabBar->Refresh();
  Parts.Calendar->Refresh();
  ShowWhatWaits();
}

// The chain of dialogs is started first, because it may make the seasonal missions visible.
void HomeTabPageController::ShowWhatWaits() {
  Parts.Chain->Start();
  Parts.Nag->TryShowMissions();
}

bool HomeTabPageController::IsAtRest() const {
  // These panels lie in the scene's panel layer and aren't pushed as overlays, so each of them is
  // asked separately.
  bool showsPanel =
      Parts.Picker->IsOpen() || Parts.Chain->UpdateFlameModal->IsOpen() || Parts.Chain->HomeTutorial->IsOpen();
  return Scene().ActiveScene() && !showsPanel && !Parts.Calendar->IsChangingMonth();
}

void HomeTabPageController::Destroyed() {
  if (Parts.Panels) Parts.Panels->Destroy();
}

void HomeTabPageController::OnBackClick() {
  // The first press only closes an expanded calendar; the question about quitting needs another
  // one.
  if (Parts.Calendar->IsExpanded()) return Parts.Calendar->CollapseCalendar();
  Scene().LegacyPushOverlay(Dialogs::QuitGame());
}

void HomeTabPageController::ShowCards() {
  auto games = Scene().GetService<Play::GameCatalog>().All;
  auto& newGames = Scene().GetService<Puzzle::NewGameModeService>();
  auto& hub = Scene().GetService<Puzzle::PuzzleHubService>();
  bool hardModeEnabled = Scene().GetService<Config::ConfigService>().Config().Global.HardMode.Enabled;

  std::vector<PuzzleCard> cards;
  auto& day = Parts.Calendar->SelectedDay();
  for (auto& puzzle : day.Puzzles) {
    // A puzzle whose type isn't in the catalogue gets no card.
    if (!std::ranges::count(games, puzzle.Type, &Play::Game::Type)) continue;
    auto state = CardState::Of(hub.StatusHere(day.DateUtc, puzzle), hardModeEnabled);
    cards.push_back({puzzle.Type, state, newGames.IsNewGame(puzzle.Type)});
  }
  // The click passes on only the type. The day is looked up again at that moment, so the cards
  // must match the selected day.
  Parts.Cards->Init(cards, [this](PuzzleType type) { OnPuzzleCardClick(type); });
}

// An expanded calendar hides the mission nag and covers the cards, and the cover's callback
// collapses the calendar again.
void HomeTabPageController::CoverCards(bool covered) {
  Parts.Nag->Owner().SetActive(!covered);
  if (covered)
    Parts.Cards->OpenOverlay([this] { Parts.Calendar->CollapseCalendar(); });
  else
    Parts.Cards->CloseOverlay();
}

void HomeTabPageController::OnPuzzleCardClick(PuzzleType type) {
  auto& scene = Scene();
  auto& hub = scene.GetService<Puzzle::PuzzleHubService>();
  auto& day = Parts.Calendar->SelectedDay();
  // Dereferenced without a test, because the cards are made from the puzzles of the selected day.
  auto& counted = *day.GetPuzzleByType(type);
  scene.GetService<MirelAnalyticsService>().card_home_click(type, day.DateUtc);
  // DailyStatus comes from the hub, while the two Counted values look only at the day's own
  // record, so they can differ. The player's level must be known by now, because `value` throws
  // without one.
  Parts.Picker->Offer(
      {.Date = day.DateUtc,
       .DailyStatus = hub.StatusHere(day.DateUtc, counted),
       .DailyCounted = counted.DailyStatus == PuzzleStatus::Completed,
       .HardCounted = counted.HardModeStatus == PuzzleStatus::Completed,
       .GameStatistic = scene.GetService<Puzzle::GameStatisticsService>().CurrentStatistics.GetGameStatistic(type),
       .HasUnlimitedProgress = hub.HasUnlimitedProgress(type),
       .DailyFinished = day.FinishedPuzzles,
       .PlayerLevel = scene.GetService<Levels::PlayerLevelService>().CurrentPlayerLevel().value().Level});
}

}
