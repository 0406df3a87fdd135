/*
 * Previews the home screen with few or many games, its expanded calendar, the game picker and
 * several dialogs. `AddHome` builds the tab scene and puts the home page inside it, with a month
 * from `December` and puzzle cards from `Cards`. `AddAllGames` adds more tabs on top of that, and
 * `AddMonth` continues from its result. The dates derive from the fixed `Today`, so the screens
 * don't change with the real day.
 */
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/screens/home/HomeTab.h"
#include "mirel/screens/home/HomeTabPageController.h"
#include "mirel/screens/home/Notices.h"
#include "mirel/screens/home/calendar/CalendarController.h"
#include "mirel/screens/home/calendar/NewCalendarOnboardingModalController.h"
#include "mirel/screens/home/cards/PuzzleCardHolderController.h"
#include "mirel/screens/home/picker/SelectModalityController.h"
#include "mirel/screens/shop/Register.h"
#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "pelto/text/TextKeys.h"
#include "wire/config/Config.h"

namespace Drive {

namespace {

using namespace Mirel;
using namespace Mirel::Home;
using enum PuzzleStatus;
using Tabs::TabMark, Tabs::TabSelect;

// Stays above `Year`, which copies it during static initialization.
const DateTime Today(2026, 12, 26);
const MonthRange Year{.Earliest = {2026, 1, 1}, .Today = Today};

// The table has 26 counts, one for each day up to `Today`. Later days fall outside it and get 0. A
// count of 6 marks the day's Sudoku as completed, which happens on the 6th and the 19th.
CalendarMonth December() {
  constexpr int finished[] = {5, 3, 0, 2, 5, 6, 3, 1, 0, 3, 5, 4, 2, 0, 3, 5, 5, 3, 6, 5, 3, 2, 5, 3, 1, 2};
  CalendarMonth month{.Date = Today};
  for (int day = 1; day <= 31; day++) {
    int count = day <= std::ssize(finished) ? finished[day - 1] : 0;
    auto status = count == 6 ? Completed : NotStarted;
    month.Days.push_back({DateTime(2026, 12, day), {{PuzzleType::Sudoku, status, status}}, count, 3, 5});
  }
  return month;
}

// `count` must not exceed the number of known games, because `first` doesn't check it.
std::vector<PuzzleCard> Cards(std::size_t count) {
  constexpr std::pair<PuzzleStatus, PuzzleStatus> progress[] = {{Completed, Completed},
                                                                {Started, NotStarted},
                                                                {NotStarted, NotStarted},
                                                                {Completed, NotStarted},
                                                                {NotStarted, Completed}};
  std::vector<PuzzleCard> cards;
  for (auto& game : AllGameFacts().first(count)) {
    // The first five cards walk through the table, and later ones use entry 2, with nothing
    // started. `cards.size()` is the index of the card being made, so the comparison with 6 below
    // is true for the seventh card alone.
    auto [regular, hard] = progress[cards.size() < std::size(progress) ? cards.size() : 2];
    cards.push_back(
        {game.Type, CardState::Of({game.Type, regular, hard}, /*hardModeEnabled=*/true), cards.size() == 6});
  }
  return cards;
}

HomeTabPageController& AddHome(Builder& page, std::vector<Tabs::Tab> tabs, std::size_t games) {
  auto& scene = page.Add(Tabs::TabSceneTemplate(std::move(tabs)));
  scene.Vfx->SetAlpha(1);
  FillHeader(*scene.Header, HeaderMode::TabScenes);
  scene.TabBar->GetButton(TabSelect::Home)->TabButton->SetSelected(true);

  // The page goes under the tab bar's own parent, so the tab scene has to exist first.
  auto& home = HomeTabPageTemplate.Under(*scene.TabBar->TabPageParent);
  home.Parts.Panels->SetActive(false);
  home.Parts.Calendar->Describe(December(), Today, Year);
  home.Parts.Cards->Init(Cards(games), [](PuzzleType) {});
  return home;
}

void AddFewGames(Builder& page) { AddHome(page, {HomeTab()}, 3); }

HomeTabPageController& AddAllGames(Builder& page) {
  auto& home = AddHome(page,
                       {HomeTab(),
                        {TabSelect::Stickers, "MissionsTab", "trophy", TextKey::stickers_tab_achievements},
                        Shop::ShopTab(),
                        {TabSelect::Social, "SocialTab", "people", TextKey::tab_friends}},
                       AllGameFacts().size());
  auto& bar = *home.FindAbove<Tabs::TabScene>()->TabBar;
  // The buttons are looked up by tab, so the tabs named here must be in the list passed to
  // `AddHome`. They show a dot, a free mark and a lock.
  bar.GetButton(TabSelect::Stickers)->ShowMarks(TabMark::Dot, /*locked=*/false);
  bar.GetButton(TabSelect::Shop)->ShowMarks(TabMark::Free, /*locked=*/false);
  bar.GetButton(TabSelect::Social)->ShowMarks(TabMark::None, /*locked=*/true);
  return home;
}

void AddMonth(Builder& page) {
  auto& parts = AddAllGames(page).Parts;
  // Describes the calendar a second time, now for 22 December, while `Year` still ends on the
  // 26th. This comes before the calendar is expanded.
  parts.Calendar->Describe(December(), Today.AddDays(-4), Year);
  parts.Calendar->ExpandCalendar();
  parts.Cards->OpenOverlay([] {});
}

void AddPicker(Builder& page) {
  Wire::ConfigModel config;
  config.Global.HardMode.Enabled = true;
  config.Level = {.CalendarWin = 30, .HardModeCalendarWin = 60, .UnlimitedWin = 20};
  SudokuStatistics statistics;
  statistics.GamesPlayed = 41;
  // 36 wins in 41 games give 87.8 percent, so change the two numbers together.
  statistics.WinPercent = 87.8;
  statistics.CurrentWinSequence = 6;
  statistics.BestWinSequence = 11;
  // Thirty days before `Today` is 26 November, an older puzzle with the regular game completed and
  // the hard one started.
  GameOffer offer{.Date = Today.AddDays(-30),
                  .DailyStatus = {PuzzleType::Sudoku, Completed, Started},
                  .GameStatistic = std::make_shared<SudokuStatistics>(statistics)};
  // The home screen is added first, so that the picker comes after it on the page.
  AddFewGames(page);
  page.Add(SelectModalityTemplate).Describe(offer, config);
}

void AddCalendarIncentive(Builder& page) {
  auto& dialog = AddDialog(page, CalendarIncentiveTemplate);
  dialog.Describe(December(), Today);
  // Called by hand once the month is described, since `DidShow` should find the dialog filled.
  dialog.DidShow();
}

const RegisterPreviews Registered{
    {"home", AddFewGames},
    {"home-all-games", AddAllGames},
    {"home-month", AddMonth},
    {"home-picker", AddPicker},
    {"calendar-incentive", AddCalendarIncentive},
    {"welcome-back", [](Builder& page) { AddDialog(page, Dialogs::BasicModalTemplate).Init(OldUsersContent()); }},
    {"go-to-social", [](Builder& page) { AddDialog(page, Dialogs::BasicModalTemplate).Init(GoToSocialContent()); }},
    {"daily-goal", [](Builder& page) { AddDialog(page, Dialogs::BasicModalTemplate).Init(DailyGoalContent()); }},
};

}

}
