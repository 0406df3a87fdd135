/*
 * Builds the node trees of the coins page for both of its forms, the tab and the separate screen.
 * Both templates start from PageColumn and call Content, which adds the container and the free
 * coins card; the screen also gets a header. The builders store the nodes they create in the
 * controllers' references, which the controllers later use to change texts and looks. Nothing is
 * filled with live data here.
 */
#include "mirel/screens/shop/ShopContainerController.h"
#include "mirel/screens/shop/ShopFreeCoinsController.h"
#include "mirel/screens/shop/ShopScene.h"
#include "mirel/screens/shop/ShopTabPageController.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/header/UfoBagItemVfx.h"
#include "pelto/design/DsImage.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/Mask.h"

namespace Mirel::Shop {

namespace {

// Adds the rays and the scattered pieces under one node and returns it, so that SetLook can switch
// the whole decoration with a single call. The first entry, for example, is a coin of 62 by 62,
// moved by -176 and 47 from its anchor and turned by 18 degrees. The sparkles leave out the angle
// and stay upright.
Node& Glitter(Builder& stage) {
  static constexpr struct {
    const char* Icon;
    float Size;
    Vec2 At;
    float Degrees = 0;
  } Pieces[] = {
      {"coin", 62, {-176, 47}, 18}, {"coin", 42, {-156, -77}, -14}, {"coin", 53, {172, 82}, -16},
      {"coin", 69, {193, -62}, 12}, {"sparkle", 36, {-96, 101}},    {"sparkle", 24, {230, 16}},
      {"sparkle", 22, {-220, -40}},
  };
  auto glitter = stage.Filling("Glitter");
  auto rays = glitter.Pinned("Rays", {}, {720, 720});
  rays.Add<CanvasGroup>().SetAlpha(0.5f);
  rays.Add<DsImage>("rays").SetColor("coin");
  for (auto& piece : Pieces) {
    auto& image = glitter.Pinned("Piece", {}, {piece.Size, piece.Size}, piece.At).Add<DsImage>(piece.Icon);
    image.InheritInk("coin");
    image.Place().SetRotation(piece.Degrees);
  }
  return glitter.Here;
}

void AddStage(Builder& card, ShopFreeCoinsController& coins) {
  auto stage = card.Child("Stage", {.Grow = 1}).Boxed("offer-stage");
  stage.Add<Mask>();
  coins.Parts.Glitter = Glitter(stage);
  auto pile = stage.Pinned("Pile", {}, {233, 233}, {0, 12});
  pile.Add<DsImage>("coins");
  // The group gives the pile one alpha value, which SetLook lowers to 0.55 during a cooldown.
  coins.Parts.Pile = pile.Add<CanvasGroup>();
}

void AddButton(Builder& column, ShopFreeCoinsController& coins) {
  using enum SelectionState;
  auto face = column.Pressable("Primary", {.Height = 71, .Spacing = 11, .Stretch = false}, Axis::Horizontal);
  coins.Parts.ClockIcon = face.Icon("timer", 30).Owner();
  // The text stays empty until the controller's first update, which picks a label or the remaining
  // time.
  coins.Parts.ButtonText = face.Text("button", "");
  coins.Parts.ButtonText->Owner().Name = "FreeCoinsLabel";
  coins.Parts.AdIcon = face.Icon("video", 31).Owner();
  // SetLook selects these configurations by name, so "Offer" and "Cooldown" must be spelled the
  // same in both places.
  face.Control().SetTransitionConfigList(
      {{"Offer", {{Normal, "primary", "on-brand"}}}, {"Cooldown", {{Normal, "off", "ink"}}}});
  coins.Parts.GetFreeCoinsButton = Clickable("FreeCoins", face.Control());
}

// The controller is added before the stage and the button because both helpers write into its
// Parts.
ShopFreeCoinsController& FreeCoinsCard(Builder& page) {
  auto card = page.Panel("card", {.Grow = 1, .Padding = Margins::Of(3, 3)}).Named("FreeCoinsCard");
  auto& coins = card.Add<ShopFreeCoinsController>();
  AddStage(card, coins);

  auto foot = card.Column({.Spacing = 16, .Padding = {.Left = 18, .Right = 18, .Top = 16, .Bottom = 22}});
  auto lines = foot.Column();
  coins.Parts.TitleText = lines.Text("title", "");
  coins.Parts.SubTitleText = lines.Text("body", "");
  AddButton(foot, coins);
  return coins;
}

ShopContainerController& Content(Builder& column) {
  auto page = column.Column({.Grow = 1, .Padding = {.Left = 22, .Right = 22, .Bottom = 14}});
  auto& content = page.Add<ShopContainerController>();
  content.CoinsFreePackButton = FreeCoinsCard(page);
  // The effect sits on the node of the coin pile, so the card has to be built before this line.
  content.BagItem = content.CoinsFreePackButton->Parts.Pile->Owner().Add<UfoBagItemVfx>(UfoBagItemVfx::CoinSource);
  content.Toast = FeedbackController::Add(page, Anchors::At(0.5f, 0), {0, 240});
  return content;
}

Builder PageColumn(Builder& ui, std::string name, Margins padding = {}) {
  auto page = ui.Filling(std::move(name));
  page.Add<Column>(Column::Options{.Padding = padding, .ExpandWidth = true});
  return page;
}

}

const Template<ShopTabPageController> ShopTabPageTemplate = [](Builder& ui) -> ShopTabPageController& {
  auto page = PageColumn(ui, "ShopPage");
  auto& tab = page.Add<ShopTabPageController>();
  tab.Container = Content(page);
  return tab;
};

const Template<ShopScene> ShopSceneTemplate = [](Builder& ui) -> ShopScene& {
  auto page = PageColumn(ui, "ShopScreen", {.Bottom = 10});
  auto& scene = page.Add<ShopScene>();
  // The header is added ahead of the contents to take the first place in the column.
  scene.Header = page.Add(HeaderTemplate);
  scene.Container = Content(page);
  return scene;
};

}
