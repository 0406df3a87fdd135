/*
 * Checks the page header: the coin count, the dropdown, the settings button and the statistics
 * tooltip. The header and the tooltip are built from their templates, and Wait lets their
 * animations and timers run between the checks.
 */
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/header/StatisticsTooltipController.h"
#include "mirel/widgets/header/UfoBagItemVfx.h"
#include "mirel/widgets/header/WalletHeaderController.h"
#include "pelto/ui/TextController.h"
#include "platform/scene/Canvas.h"
#include "tests/mirel/widgets/WidgetStage.h"

namespace Mirel {

using Header = WidgetStage;

TEST_F(Header, CoinsAreCountedWhenTheScreenLetsThemFly) {
  auto& header = Page.Add(HeaderTemplate);
  auto& wallet = *header.Parts.Wallet;
  auto shownAfter = [&](float seconds) {
    Wait(seconds);
    return wallet.Amount->Text();
  };

  // With show false the new amount is held back, however long one waits, until UpdateWalletHeader
  // releases it.
  wallet.OnWalletChange(100, /*show=*/false);
  EXPECT_EQ(shownAfter(2), "0");
  header.UpdateWalletHeader();
  EXPECT_EQ(shownAfter(2), "100") << "with nowhere to fly from";

  // With an active coin source on the page the coins have somewhere to start, so the count changes
  // only as they land.
  Page.Pinned("Reward", {}, {40, 40}).Add<UfoBagItemVfx>(UfoBagItemVfx::CoinSource).SetActive();
  header.UpdateWalletHeader(5);
  EXPECT_EQ(shownAfter(0.2f), "100") << "the first coin is on its way";
  wallet.OnWalletChange(45, /*show=*/true);
  EXPECT_EQ(shownAfter(4), "45") << "coins that land late don't undo a spend";
}

TEST_F(Header, TellsWhenADropdownHasClosed) {
  auto& header = Page.Add(HeaderTemplate);
  int closed = 0;
  // The callback comes when the dropdown has finished closing, not when CloseDropdown is called.
  header.LockRedFlagPlayer([&] { closed++; });
  header.OpenDropdown(DropdownType::Level);
  Wait(0.3f);
  header.CloseDropdown();
  EXPECT_EQ(closed, 0);
  Wait(0.3f);
  EXPECT_EQ(closed, 1);
}

TEST_F(Header, TheSettingsButtonCanLieAboveATutorial) {
  auto& header = Page.Add(HeaderTemplate);
  auto tutorial = Page.Filling("Tutorial");
  tutorial.Add<Canvas>(0, SortingLayer::TutorialOverlay).OverrideSorting(true);
  // The last canvas in the order is drawn on top, so the settings button must own that canvas
  // while the overlay is on.
  auto isOnTop = [&] { return &Canvas::InOrder().back()->Owner() == &header.Parts.SettingsButton->Owner(); };
  header.ShowSettingsOverlay(true);
  EXPECT_TRUE(isOnTop());
  header.ShowSettingsOverlay(false);
  EXPECT_FALSE(isOnTop());
}

TEST_F(Header, TheStatisticsGoOnceByATapOrByThemselves) {
  auto& tooltip = Page.Add(StatisticsTooltipTemplate);
  int hidden = 0;
  tooltip.Show(57, [&] { hidden++; });
  Wait(2.9f);
  EXPECT_EQ(hidden, 0);
  Wait(0.5f);
  EXPECT_EQ(hidden, 1);

  tooltip.Show(57, [&] { hidden++; });
  tooltip.Parts.ClickArea->Click();
  Wait(0.3f);
  EXPECT_EQ(hidden, 2);
  // Longer than the tooltip stays by itself, so a timer left over from before the tap would be
  // heard as a third call.
  Wait(4);
  EXPECT_EQ(hidden, 2);
}

}
