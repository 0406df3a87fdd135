/*
 * Builds made-up missions and badges and shows them in the missions tab, the badge collection and
 * the dialogs and reminders around them. Small factories make the data, and the functions that add
 * previews hand it to a page or dialog, so one sample serves several previews. The tab pages share
 * a frame of scene, header and two levels of tab bars, which has to exist before the page inside
 * it can be described. The registrar at the end ties names to builders.
 */
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/play/completion/MissionTooltips.h"
#include "mirel/screens/home/HomeTab.h"
#include "mirel/screens/home/SeasonalMissionNagController.h"
#include "mirel/screens/missions/BadgeModalController.h"
#include "mirel/screens/missions/CollectionTabController.h"
#include "mirel/screens/missions/MissionsCollectionsTabPageController.h"
#include "mirel/screens/missions/MissionsTab.h"
#include "mirel/screens/missions/MissionsTabController.h"
#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/missions/FacebookGroupModal.h"
#include "mirel/widgets/missions/NewSeasonalMissionModal.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "pelto/text/TextKeys.h"
#include "platform/time/WallClock.h"

namespace Drive {

namespace {

using namespace Mirel;
using namespace Mirel::Missions;
using Host = MissionsCollectionsTabPageController;
using Wire::SeasonalMissionType;

// The state follows from the numbers: 11 of 15 is InProgress, while 25 of 25 is ToCollect because
// the comparison is strict. The name serves the mission and its badge alike.
FixedMission Fixed(std::string badge, std::string name, std::string text, int amount, int goal, bool hidden = false) {
  return {.Value = amount,
          .Hidden = hidden,
          .CurrentGoal = {name, text, goal, {80, 120, Wire::BadgeModel{.Name = name, .Identificador = badge}}},
          .State = amount < goal ? Wire::MissionState::InProgress : Wire::MissionState::ToCollect};
}

// The end is counted from the present time, so the mission still has about five days and 13 hours
// left (0.56 of a day is 13.4 hours) whenever the preview is built. Progress stands at 1360 of
// 2000 XP, or 68 percent.
SeasonalMission Season(SeasonalMissionType type) {
  return {.Name = "First Frost",
          .Description = "Earn enough XP before the time is up to win this badge.",
          .CurrentXp = 1360,
          .XpGoal = 2000,
          .EndDate = WallClock::UtcNow().AddDays(5.56),
          .State = Wire::SeasonalMissionState::Ongoing,
          .Type = type,
          .Reward = {.Coins = 300, .Badge = Wire::BadgeModel()}};
}

std::vector<Badge> Owned(std::size_t count) {
  constexpr const char* names[] = {"Clue Hunter", "Short Break", "Head for Heights", "Birds of a Feather"};
  std::vector<Badge> badges;
  // The size before each push is the index of the new badge, so names repeat after four and types
  // after seven: badge 13 gets name 1, "Short Break", and type 6. The count must not exceed the
  // number of game facts, since first() takes that many from the front.
  for (const auto& game : AllGameFacts().first(count))
    badges.push_back({.Name = names[badges.size() % std::size(names)],
                      .InternalName = std::string(game.Name),
                      .Description = "Win 15 puzzles, daily or unlimited.",
                      .Type = BadgeType(badges.size() % 7),
                      .AquisitionDate = {2026, 12, 24}});
  return badges;
}

// Nests three levels: the tab scene, the collections page under its tab bar, and the wanted look
// under the inner bar. The index selects the inner button but does not choose the look, so callers
// must pass a pair that belongs together. Returns the innermost page for the caller to fill.
template <class Page>
Page& AddPage(Builder& page, int index, const Template<Page>& look) {
  auto& scene = page.Add(Tabs::TabSceneTemplate({Home::HomeTab(), MissionsTab()}));
  scene.Vfx->SetAlpha(1);
  FillHeader(*scene.Header, HeaderMode::TabScenes);
  scene.TabBar->GetButton(Tabs::TabSelect::Stickers)->TabButton->SetSelected(true);
  auto& bar = *MissionsCollectionsTemplate.Under(*scene.TabBar->TabPageParent).Bar;
  bar.ItemControllers[index]->TabButton->SetSelected(true);
  return look.Under(*bar.TabPageParent);
}

// Both fixed missions have reached their goals, so they are ready to collect; the second is also a
// hidden one.
void AddMissions(Builder& page) {
  AddPage(page, Host::MissionsIndex, MissionsTabTemplate)
      .Describe(
          PlayerMissions({{Fixed("sudoku-2", "Nine by Nine", "Solve 25 Sudoku puzzles, daily or unlimited.", 25, 25),
                           Fixed("owl-1", "Night Owl", "Win a puzzle between midnight and four.", 1, 1, true)},
                          {Season(SeasonalMissionType::Common)}}));
}

void AddMissionsUnderWay(Builder& page) {
  AddPage(page, Host::MissionsIndex, MissionsTabTemplate)
      .Describe(PlayerMissions({{Fixed("permuto-2", "Word Miner", "Fill the board in 15 Permuto puzzles.", 11, 15),
                                 Fixed("flame-1", "Kindling", "Keep your streak for 3 days.", 0, 3)},
                                {Season(SeasonalMissionType::Special)}}));
}

// The number of badges is the one thing that varies, so the same dialog can be seen with a single
// badge and with eight, where names and types start to repeat.
void AddClaim(Builder& page, std::size_t badges) {
  AddDialog(page, CollectBadgeTemplate)
      .Describe({.Title = TextKey::collect_overlay_title,
                 .Subtitle = TextKey::collect_overlay_text,
                 .Badges = Owned(badges),
                 .XpResult = Wire::XpComputeResultModel{.XpGained = 120},
                 .Receivable = Wire::ReceivableModel{.Valor = 80}},
                /*showDouble=*/true);
}

void AddReminders(Builder& page) {
  auto column = page.Filling("Cards");
  column.Add<Column>(Column::Options{.ChildAlignment = Align::Center, .ExpandWidth = true});
  auto& tooltips = Mirel::Play::MissionTooltipContainerController::Add(column.Child("Footer", {.Height = 40}).Here);
  // The earlier XP of 1200 lies below the mission's current 1360, which gives the tooltip a gain
  // of 160 to show. Init supplies these figures before Animate runs.
  tooltips.Init({.MissionsResult = {{{.Mission = Season(SeasonalMissionType::Common), .PreviousXp = 1200}}}});
  tooltips.Animate();
  tooltips.ShowFixedMissionTooltip();
  Home::SeasonalMissionNagController::Add(column).Show(Season(SeasonalMissionType::Special));
}

const RegisterPreviews Registered{
    {"missions", AddMissions},
    {"missions-under-way", AddMissionsUnderWay},
    {"mission-reminders", AddReminders},
    {"mission-claimed", [](Builder& page) { AddClaim(page, 1); }},
    {"missions-claimed", [](Builder& page) { AddClaim(page, 8); }},
    {"mission-new",
     [](Builder& page) {
       AddDialog(page, NewSeasonalMissionTemplate).SetModalInfo(Season(SeasonalMissionType::Influencer));
     }},
    {"badges", [](Builder& page) { AddPage(page, Host::CollectionIndex, CollectionTabTemplate).Describe(Owned(14)); }},
    {"badges-empty", [](Builder& page) { AddPage(page, Host::CollectionIndex, CollectionTabTemplate).Describe({}); }},
    {"badge", [](Builder& page) { AddDialog(page, BadgeModalTemplate).Describe(Owned(5), 2); }},
    {"players-group", [](Builder& page) { AddDialog(page, FacebookGroupTemplate); }},
};

}

}
