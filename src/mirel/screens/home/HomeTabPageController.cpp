#include "mirel/screens/home/HomeTabPageController.h"

#include "mirel/play/Game.h"
#include "mirel/screens/home/HomeModalChain.h"
#include "mirel/screens/home/HomeTab.h"
#include "mirel/screens/home/cards/PuzzleCardHolderController.h"
#include "mirel/screens/home/picker/SelectModalityController.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/calendar/CalendarService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/puzzle/GameStatisticsService.h"
#include "mirel/services/puzzle/NewGameModeService.h"
#include "mirel/services/puzzle/PuzzleHubService.h"
#include "mirel/widgets/dialogs/QuitGame.h"
#include "mirel/widgets/flame/UpdateFlameModalController.h"
#include "mirel/widgets/tabs/TabScene.h"

namespace Mirel::Home {

using Analytics::MirelAnalyticsService;
using Calendar::CalendarService;

Tabs::Tab HomeTab() {
  return {.Select = Tabs::TabSelect::Home,
          .Name = "HomeTab",
          .Icon = "home",
          .Title = TextKey::home_tab,
          .Page = HomeTabPageTemplate};
}

Task<> HomeTabPageController::OnInit() {
  Parts.Panels->MoveTo(*Scene().PanelLayer);
  Parts.Picker->Init(Owner().Add<Play::GameLoadManager>(Scene().GetApplication()), Scene());

  auto& calendar = Scene().GetService<CalendarService>();
  if (auto* day = calendar.CurrentMonth().Find(calendar.SelectedDate)) selectedDay_ = *day;
  ShowCards();

  Parts.Chain->Init(Scene());
  Parts.Chain->CheckModalsToShow();
  return Ready();
}

void HomeTabPageController::Destroyed() {
  if (Parts.Panels) Parts.Panels->Destroy();
}

void HomeTabPageController::OnBackClick() {
  if (Parts.Picker->IsOpen()) return Parts.Picker->Hide().Detach();
  if (auto& flame = *Parts.Chain->UpdateFlameModal; flame.IsOpen()) return flame.CloseUpdateFlameModal();
  Scene().LegacyPushOverlay(Dialogs::QuitGame());
}

void HomeTabPageController::ShowCards() {
  auto games = Scene().GetService<Play::GameCatalog>().All;
  auto& newGames = Scene().GetService<Puzzle::NewGameModeService>();
  bool hardModeEnabled = Scene().GetService<Config::ConfigService>().Config().Global.HardMode.Enabled;

  std::vector<PuzzleCard> cards;
  for (auto& puzzle : selectedDay_.Puzzles)
    if (std::ranges::count(games, puzzle.Type, &Play::Game::Type))
      cards.push_back({puzzle.Type, CardState::Of(puzzle, hardModeEnabled), newGames.IsNewGame(puzzle.Type)});
  Parts.Cards->Init(cards, [this](PuzzleType type) { OnPuzzleCardClick(type); });
}

void HomeTabPageController::OnPuzzleCardClick(PuzzleType type) {
  auto& scene = Scene();
  scene.GetService<MirelAnalyticsService>().card_home_click(type, selectedDay_.DateUtc);
  Parts.Picker->Open(
      {.Date = selectedDay_.DateUtc,
       .DailyStatus = *selectedDay_.GetPuzzleByType(type),
       .GameStatistic = scene.GetService<Puzzle::GameStatisticsService>().CurrentStatistics.GetGameStatistic(type),
       .HasUnlimitedProgress = scene.GetService<Puzzle::PuzzleHubService>().HasUnlimitedProgress(type),
       .DailyFinished = selectedDay_.FinishedPuzzles,
       .PlayerLevel = scene.GetService<Levels::PlayerLevelService>().CurrentPlayerLevel().value().Level});
}

}
