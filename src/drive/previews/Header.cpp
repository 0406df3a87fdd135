/*
 * Fills a header with a sample player and registers previews of the header, its dropdowns and the
 * statistics tooltip. The two `FillHeader` functions are also used by the previews of games and of
 * the home screen, so a change to their values shows there as well. The previews below stack
 * headers in a column from `PageColumn`.
 */
#include "drive/previews/Header.h"

#include "mirel/services/flame/FlameData.h"
#include "mirel/widgets/controls/SlidingToggle.h"
#include "mirel/widgets/header/DropdownsController.h"
#include "mirel/widgets/header/FlameHeaderIconController.h"
#include "mirel/widgets/header/HeaderBannerController.h"
#include "mirel/widgets/header/LevelHeaderController.h"
#include "mirel/widgets/header/StatisticsTooltipController.h"
#include "mirel/widgets/header/WalletHeaderController.h"
#include "mirel/widgets/header/WhatsNewHeaderController.h"
#include "platform/frame/Engine.h"
#include "wire/Level.h"

namespace Drive {

void FillHeader(HeaderController& header, HeaderMode mode) {
  // The values must agree with each other: 320 gained and 180 left make 500, and 320 / 500 is the
  // 0.64 set below. The same level goes to the header and to its dropdown.
  Wire::PlayerLevelModel level{.Level = 7, .CurrentXp = 320, .XpLeftToLevelUp = 180, .XpToLevelUp = 500};
  level.Progress = 0.64;
  auto& parts = header.Parts;
  header.SetMode(mode);
  parts.Flame->UpdateFlame({.CurrentState = Wire::FlameState::Media, .Streak = 12});
  parts.Level->SetPlayerLevel(level);
  parts.Dropdowns->RefreshLevelDropDown(level);
  parts.Dropdowns->Parts.Audio.Toggle->Set(true);
  parts.WhatsNew->ExclamationTag->SetActive(true);
  parts.Wallet->OnWalletChange(1240, /*show=*/false);
  parts.Wallet->SetWalletChange();
}

// Adds the puzzle's banner to what the other overload fills in. That overload is called with
// `GameplayScenes`, so a caller that wants another mode has to set it afterwards.
void FillHeader(HeaderController& header, PuzzleType type, PuzzlePlayMode mode) {
  FillHeader(header, HeaderMode::GameplayScenes);
  header.Parts.Banner->Init(type, mode, DateTime(2026, 12, 26));
}

namespace {

Builder PageColumn(Builder& page) {
  auto column = page.Filling("Headers");
  column.Add<Column>(Column::Options{.ExpandWidth = true});
  return column;
}

void AddHeaders(Builder& page) {
  auto column = PageColumn(page);
  FillHeader(column.Add(HeaderTemplate), HeaderMode::TabScenes);
  FillHeader(column.Add(HeaderTemplate), HeaderMode::ShopInGameScene);
  FillHeader(column.Add(HeaderTemplate), PuzzleType::Connected);
  FillHeader(column.Add(HeaderTemplate), PuzzleType::Cryptogram, PuzzlePlayMode::DailyHard);
  FillHeader(column.Add(HeaderTemplate), PuzzleType::MiniCrossword, PuzzlePlayMode::Unlimited);
  FillHeader(column.Add(HeaderTemplate), PuzzleType::WordChain, PuzzlePlayMode::PlayTest);
}

void AddDropdown(Builder& page, DropdownType type) {
  auto& header = PageColumn(page).Add(HeaderTemplate);
  FillHeader(header, PuzzleType::Sudoku);
  // The level dropdown is shown on a tab header, so the gameplay mode set by `FillHeader` is
  // replaced here.
  if (type == DropdownType::Level) header.SetMode(HeaderMode::TabScenes);
  // Opening is posted to the engine's waits instead of being done while the page is built. The
  // callback runs on its own, so it copies `type` but refers to the header, which must still exist
  // then.
  Engine::Current().Waits.Post([&header, type] { header.OpenDropdown(type); });
}

void AddStatistics(Builder& page) {
  FillHeader(PageColumn(page).Add(HeaderTemplate), PuzzleType::Sudoku);
  page.Add(StatisticsTooltipTemplate).Show(57.9, {});
}

const RegisterPreviews Registered{
    {"header", AddHeaders},
    {"header-settings", [](Builder& page) { AddDropdown(page, DropdownType::Settings); }},
    {"header-level", [](Builder& page) { AddDropdown(page, DropdownType::Level); }},
    {"header-leave", [](Builder& page) { AddDropdown(page, DropdownType::GameplayLeave); }},
    {"header-statistics", AddStatistics},
};

}

}
