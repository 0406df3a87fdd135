/*
 * Builds the header as one row and gives HeaderController its parts through Parts. The nodes stand
 * from left to right in the order in which they are added, so moving a line moves the part on the
 * screen. The pills follow one pattern: PillFace makes the shape, Clickable turns it into a named
 * button, and the part's controller goes onto that button's node with references to the icon and
 * the label inside it.
 */
#include "mirel/widgets/header/DropdownsController.h"
#include "mirel/widgets/header/FlameHeaderIconController.h"
#include "mirel/widgets/header/HeaderBannerController.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/header/LevelHeaderController.h"
#include "mirel/widgets/header/UfoBagItemVfx.h"
#include "mirel/widgets/header/WalletHeaderController.h"
#include "mirel/widgets/header/WhatsNewHeaderController.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/effects/GlintraUfoGenerator.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/RaycastTarget.h"
#include "pelto/ui/TextController.h"

namespace Mirel {

namespace {

// Between its margins the bar has 84 - 18 - 8 = 58 units of height. The pill is drawn 40 high, and
// 8 more above and below let presses count over 56, which still fits.
Builder PillFace(Builder& bar) {
  Stack pill{.Height = 40, .Spacing = 7, .Padding = {.Left = 12, .Right = 15}, .Stretch = false};
  auto face = bar.Pressable("Round", pill, Axis::Horizontal);
  face.Here.Find<DsImageSolid>()->TouchPadding = Margins::Of(0, 8);
  return face;
}

TextController& PillText(Builder& face, std::string name) {
  auto& text = face.Text("pill", "0");
  text.Owner().Name = std::move(name);
  return text;
}

// Lets coins or stars fly to this icon, from the rewards that are active.
GlintraUfoGenerator& FlightTo(Node& icon, const Template<GlintraUfo>& ufo, const char* sourceId, const char* targetId) {
  icon.Add<BagItem>(targetId);
  TargetItem sources(sourceId);
  sources.ItemStatus = BagItem::Status::Active;
  UfoSettings flight{.Ufo = ufo, .From = sources, .To = icon, .InstancingDelay = 0.06f};
  // The generator sits on the button around the icon, so the icon must already be inside a
  // pressable pill; otherwise FindAbove has no button to return.
  return icon.FindAbove<DsButton>()->Owner().Add<GlintraUfoGenerator>(std::move(flight));
}

FlameHeaderIconController& FlamePill(Builder& bar) {
  auto face = PillFace(bar);
  auto& button = Clickable("Flame", face.Control());
  auto& flame = button.Owner().Add<FlameHeaderIconController>();
  flame.Button = button;
  flame.Icon = face.Icon("flame", 25);
  flame.DaysBurning = PillText(face, "Streak");
  return flame;
}

LevelHeaderController& Level(Builder& bar) {
  auto face = PillFace(bar);
  auto& button = Clickable("Level", face.Control());
  auto& level = button.Owner().Add<LevelHeaderController>();
  level.Button = button;
  level.Stars = FlightTo(face.Icon("star", 23).Owner(), StarUfo, UfoBagItemVfx::XpSource, UfoBagItemVfx::LevelTarget);
  level.Number = PillText(face, "LevelNumber");
  level.Bar = face.Progress("xp", 0, {.Width = 62, .Height = 9});
  return level;
}

HeaderBannerController& Banner(Builder& bar) {
  auto row = bar.Row({.Grow = 1, .Spacing = 8, .Stretch = false}).Named("Banner");
  auto& banner = row.Add<HeaderBannerController>();
  banner.Icon = row.Icon("crossword", 42);
  // The spacing of -3 lets the two lines overlap a little: 35 + 24 - 3 = 56 units, which fit into
  // the bar's 58.
  auto lines = row.Column({.Spacing = -3, .Members = Align::Left});
  banner.Title = lines.Text("heading", "", {.Height = 35});
  banner.Title->Owner().Name = "GameTitle";
  banner.Subtitle = lines.Text("small", "", {.Height = 24});
  banner.Subtitle->Owner().Name = "GameMode";
  return banner;
}

WalletHeaderController& Wallet(Builder& bar) {
  auto face = PillFace(bar);
  auto& button = Clickable("Wallet", face.Control());
  auto& wallet = button.Owner().Add<WalletHeaderController>();
  wallet.ShopButton = button;
  auto& coin = face.Icon("coin", 24).Owner();
  wallet.FlyingCoins = FlightTo(coin, CoinUfo, UfoBagItemVfx::CoinSource, UfoBagItemVfx::WalletTarget);
  wallet.Icon = coin;
  wallet.Amount = PillText(face, "WalletCoins");
  return wallet;
}

WhatsNewHeaderController& WhatsNew(Builder& bar) {
  auto& button = Clickable("WhatsNew", bar.Round("news"));
  auto& news = button.Owner().Add<WhatsNewHeaderController>();
  news.Button = button;
  // A second builder on the button's node pins the tag to the upper right corner, so it takes no
  // place in the row. It stays hidden until the controller learns of unread news.
  auto tag = Builder(button.Owner()).Pinned("Unread", Anchors::At(1, 1), {20, 20}, {4, 4}).Boxed("dot", "flame");
  tag.Letter("tag", "!").SetColor("on-brand");
  news.ExclamationTag = tag.Here;
  news.ExclamationTag->SetActive(false);
  return news;
}

}

const Template<HeaderController> HeaderTemplate = [](Builder& ui) -> HeaderController& {
  Margins margins{.Left = 22, .Right = 22, .Top = 18, .Bottom = 8};
  auto bar = ui.Row({.Height = HeaderController::Height, .Spacing = 9, .Padding = margins, .Stretch = false});
  auto& header = bar.Named("Header").Add<HeaderController>();
  auto& parts = header.Parts;
  parts.BackButton = Clickable("Back", bar.Round("back"));
  parts.TutorialButton = Clickable("Help", bar.Round("question"));
  parts.Flame = FlamePill(bar);
  parts.Level = Level(bar);
  parts.Banner = Banner(bar);
  // Gap and banner both have Grow = 1: side by side they share the free width, and either one
  // alone takes it all and keeps the wallet at the right.
  parts.Gap = bar.Child("Gap", {.Grow = 1}).Here;
  parts.Wallet = Wallet(bar);
  parts.WhatsNew = WhatsNew(bar);
  parts.SettingsButton = Clickable("Gear", bar.Round("gear"));

  // The blocker comes after the buttons, so that it covers them while it is active, and before the
  // dropdowns, which stay usable above it.
  parts.InputBlocker = bar.Filling("InputBlocker").Add<RaycastTarget>().Owner();
  parts.InputBlocker->SetActive(false);
  parts.Dropdowns = bar.Add(DropdownsTemplate);
  // Runs last, when every part exists. Init sets the mode again for its screen.
  header.SetMode(HeaderMode::TabScenes);
  return header;
};

}
