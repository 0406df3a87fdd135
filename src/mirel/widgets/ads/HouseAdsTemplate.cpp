/*
 * Builds the two forms of a tip: a page with a countdown, and a strip for the top edge. Both take
 * the icon, title and colours from the facts of the tip's game. The page stores the countdown's
 * controls in its AdPanel, which then drives them, while the strip never changes once built.
 */
#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/ads/HouseAds.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/controls/KeyedButton.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/TextController.h"
#include "platform/device/AdMediation.h"

namespace Mirel::Ads {

namespace {

void AddCountdown(Builder& page, AdPanel& panel, std::string_view color) {
  auto row = page.Row({.Height = 49, .Spacing = 16, .Stretch = false});
  auto left = row.Row({.Height = 49, .Spacing = 8, .Stretch = false});
  left.Icon("video", 30, "soft");
  // The fixed width keeps the bar beside it from shifting when the digit changes.
  panel.SecondsLeft = left.Text("strong", "", {.Width = 18});
  panel.Progress = row.Progress(color, 0, {.Height = 12, .Grow = 1});
  panel.CloseButton = Clickable("CloseAd", row.Round("close"), {Key::Escape});
}

void AddTipCard(Builder& page, Tip tip) {
  auto& game = FactsOf(tip.Game);
  auto card = page.Panel("dialog", {.Spacing = 18, .Padding = Margins::Of(40, 56)});
  auto patch = card.Row({.Stretch = false}).Row({.Width = 220, .Height = 220, .Stretch = false});
  // The game's name is both its icon and the start of its colour's name, so each game needs an
  // icon and a "-wash" colour under that name.
  patch.Boxed("wash", std::string(game.Name) + "-wash").Icon(game.Name, 150);
  card.Text("title", game.Title);
  card.Text("heading", tip.Text, {.Color = "soft"});
}

}

Template<AdPanel> AdPanelTemplate(Tip tip) {
  // Copies the tip, because the page is built after this function has returned.
  return [tip](Builder& ui) -> AdPanel& {
    auto page = ui.Filling("AdPanel").Boxed("paper");
    page.Add<Column>(Column::Options{.Padding = Margins::Of(22, 22), .ExpandWidth = true});
    auto& panel = page.Add<AdPanel>();
    AddCountdown(page, panel, FactsOf(tip.Game).Name);
    // The countdown above and the app's name below are both 49 high, so equal gaps put the card in
    // the middle of the page.
    page.Gap();
    AddTipCard(page, tip);
    page.Gap();
    page.Text("strong", TextKey::app_name, {.Color = "faint", .Align = HorizontalAlignment::Center, .Height = 49});
    // Fills in the full number of seconds and an empty bar, so that the page is complete before
    // the animation's first step.
    panel.ShowElapsed(0);
    return panel;
  };
}

void AddBannerStrip(Builder& canvas, Tip tip) {
  auto& game = FactsOf(tip.Game);
  // Both anchors lie on the top edge, from left to right, so the width follows the canvas. The
  // height is the one from which BaseBannerController works out how far to lower the content.
  auto strip = canvas.Pinned("Strip", {.Min = {0, 1}, .Max = {1, 1}}, {0, AdMediation::BannerHeight});
  strip.Boxed("paper", std::string(game.Name) + "-wash");
  strip.Add<Row>(Row::Options{.Spacing = 14, .Padding = Margins::Of(22, 0), .ChildAlignment = Align::Center});
  strip.Icon(game.Name, 44);
  strip.Text("strong", game.Title);
  strip.Text("small", tip.Text, {.Color = "ink", .Grow = 1});
}

}
