/*
 * Shows the player's badges in a grid of three columns under a counter that scrolls with them. The
 * tab requests the badges if that has not happened yet, and each time it is shown it copies the
 * service's current list into the grid. The grid fills its recycled cells by index. A click passes
 * that index to the badge dialog, which looks it up in the service's list again, so both must keep
 * the same order.
 */
#include "mirel/screens/missions/CollectionTabController.h"

#include "mirel/screens/missions/BadgeModalController.h"
#include "mirel/screens/missions/ListEnds.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/missions/BadgesService.h"
#include "mirel/widgets/ads/BaseBannerController.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/missions/BadgeIconController.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Missions {

void CollectionHolderController::Init(std::vector<Badge> badges, std::function<void(int)> clickAction) {
  // The list must be in place before the base class is initialized, because the item count comes
  // from it.
  badges_ = std::move(badges);
  clickAction_ = std::move(clickAction);
  // The counter's height is reserved before the cells are laid out. Otherwise the first rows could
  // lie under it for a frame.
  FitListEnds(*RecyclableScrollRect);
  RecyclableScrollController::Init();
}

// A cell is used again for other badges while scrolling, so everything that depends on the badge
// must be set here, including the click with its index.
void CollectionHolderController::SetCell(CollectionBadgeController& cell, int index) {
  const auto& badge = badges_[index];
  cell.Image->Init(badge);
  cell.Label->SetLayout(badge);
  cell.Name->SetText(badge.Name);
  cell.CallToAction->SetClick(std::bind_front(clickAction_, index), /*force=*/true);
}

Task<> CollectionTabController::OnInit() {
  auto& badges = Scene().GetService<BadgesService>();
  // Skips the loading cover when the badges have already been requested.
  if (badges.RequestedBadgesOnce()) co_return;
  co_await Loading::LoadUntilDone(Scene().GetApplication(), [&badges] { return badges.RequestBadges(); });
}

Task<> CollectionTabController::OnShow() {
  Describe(Scene().GetService<BadgesService>().Badges);
  return Ready();
}

void CollectionTabController::Describe(const std::vector<Badge>& badges) {
  CollectedBadgesText->SetText(Filled(TextKey::stickers_collection_collected, int(badges.size())));
  // The holder takes its own copy of the badges, so its cells do not depend on the life of the
  // argument.
  Holder->Init(badges, [this](int index) { OnClickBadge(index); });
}

void CollectionTabController::OnClickBadge(int index) {
  auto& scene = Scene();
  scene.GetService<Analytics::MirelAnalyticsService>().collectibles_card_clicked();
  scene.Banner->HideBanner();
  // The banner comes back through the dialog's callback. The callback holds the banner itself and
  // not this tab.
  scene.LegacyPushOverlay(BadgeModal(index, [banner = scene.Banner] { banner->Show(); }));
}

namespace {

const Template<CollectionBadgeController> CellTemplate = [](Builder& ui) -> auto& {
  auto face = ui.Pressable("Card", {.Spacing = 4, .Padding = Margins::Of(8, 0), .Stretch = false});
  // The controller sits on the node of the pressable control, so the whole card is the cell.
  auto& cell = face.Control().Owner().Add<CollectionBadgeController>();
  cell.CallToAction = Clickable("OwnedBadge", face.Control());
  cell.Image = BadgeIconController::Add(face, 102);
  cell.Name = face.Text("pill", "", {.Height = 30});

  // Anchored at the top right corner and moved 8 units inwards on both axes. The small tag shows
  // no text.
  auto corner = face.Pinned("Corner", Anchors::At(1, 1), {28, 28}, {-8, -8});
  corner.Add<Row>();
  cell.Label = BadgeTagController::Add(corner, /*withText=*/false);
  return cell;
};

TextController& AddCounter(Builder head) {
  auto row = head.Row({.Spacing = 22, .Padding = Margins::Of(22, 14), .Stretch = false}).Boxed("wash", "coin-wash");
  row.Icon("trophy-gold", 84);
  auto lines = row.Column({.Width = 0, .Grow = 1, .Spacing = 2, .Members = Align::Left});
  auto& counter = lines.Text("heading", "");
  counter.Owner().Name = "Collected";
  lines.Text("small", TextKey::stickers_onboarding_modal_body);
  return counter;
}

}

const Template<CollectionTabController> CollectionTabTemplate = [](Builder& ui) -> auto& {
  auto page = ui.Filling("CollectionPage");
  page.Add<Column>(Column::Options{.Padding = Margins::Of(22, 0), .ExpandWidth = true});
  auto& tab = page.Add<CollectionTabController>();
  auto& grid = page.List(CellTemplate, {.CellSize = {0, 160}, .Segments = 3, .Spacing = 14, .ContentEndMargin = 26});
  tab.Holder = page.Add<CollectionHolderController>();
  // The holder needs its list before `Describe` is called, since `Init` uses it at once.
  tab.Holder->RecyclableScrollRect = grid;
  // The counter is added to the list's head and not to the page, so it scrolls away with the first
  // row.
  tab.CollectedBadgesText = AddCounter(AddListEnd(grid, ListEnd::Head));
  return tab;
};

}
