/*
 * Builds the part that reward dialogs share on a given panel: a stage with rays, sparks and the
 * picture, then the texts, the amounts and the buttons. Add works from top to bottom, and each
 * private method sets the fields for its own part. SetPicture has to come after AddStage, because
 * it uses the icon, the rays and the sparks created there.
 */
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/header/UfoBagItemVfx.h"
#include "mirel/widgets/rewards/CollectibleOverlayView.h"
#include "mirel/widgets/rewards/GodRaysVfx.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/layout/Fitters.h"
#include "platform/scene/ParticleSystem.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Dialogs {

namespace {

Builder AddChip(Builder& row, std::string name, std::string_view icon, const std::string& color) {
  auto chip = row.Row({.Height = 68, .Spacing = 10, .Padding = Margins::Of(20, 0), .Stretch = false});
  // The name of the fill is derived from the colour, so "xp" needs a colour called "xp-wash" as
  // well.
  chip.Named(std::move(name)).Boxed("wash", color + "-wash").Icon(icon, 40);
  return chip;
}

CollectibleOverlayView::Amount AddAmount(Builder& row, std::string name, std::string_view icon, std::string color) {
  auto chip = AddChip(row, std::move(name), icon, color);
  return {.Chip = chip.Here, .Text = chip.Text("heading", "")};
}

}

CollectibleOverlayView& CollectibleOverlayView::Add(Builder& panel) {
  auto& view = panel.Add<CollectibleOverlayView>();
  // The group sits on the panel's own node, so switching it off affects everything in the dialog
  // and not just the buttons.
  view.group_ = panel.Add<CanvasGroup>();
  view.AddStage(panel);
  view.Title = panel.Text("title", "");
  view.Subtitle = DialogMessage(panel, "");
  view.AddAmounts(panel);
  view.AddButtons(panel);
  view.SetPicture("coins", "coin");
  return view;
}

void CollectibleOverlayView::AddStage(Builder& panel) {
  auto stage = panel.Child("Stage", {.Height = 220});
  rays_ = GodRaysVfx::Add(stage, 270, "coin");
  sparks_ =
      stage.Pinned("Sparks", {}, {})
          .Add<ParticleSystem>(ParticleStyle{.Burst = 26, .Speed = {160, 340}, .EndSize = 0, .Gravity = {0, -260}});
  auto picture = stage.Pinned("Picture", {}, {140, 140});
  icon_ = picture.Filling("Icon").Add<DsImage>("coins");
  // This is the parent of the icon, so nodes that a dialog adds to it are scaled together with the
  // icon.
  Picture = picture.Here;
}

void CollectibleOverlayView::AddAmounts(Builder& panel) {
  auto row = panel.Row({.Spacing = 16, .Padding = {.Top = 12}, .Stretch = false});
  CoinAmount = AddAmount(row, "CoinAmount", "coin", "coin");
  ExpAmount = AddAmount(row, "ExpAmount", "star", "xp");
  BadgeIcon = AddChip(row, "Badge", "badge", "hard").Here;
  // The sources sit on the chips, so that coins and stars start where their amounts are shown.
  // LetFly switches them on for a moment.
  coinBagItem_ = CoinAmount.Chip->Add<UfoBagItemVfx>(UfoBagItemVfx::CoinSource);
  expBagItem_ = ExpAmount.Chip->Add<UfoBagItemVfx>(UfoBagItemVfx::XpSource);
  // Only the coins are visible from the start. Amount::Set shows ExpAmount as soon as its value is
  // above 0, while the badge has to be activated by the dialog itself.
  for (auto& hidden : {ExpAmount.Chip, BadgeIcon}) hidden->SetActive(false);
}

void CollectibleOverlayView::AddButtons(Builder& panel) {
  auto row = DialogButtons(panel);
  buttons_ = row.Add<CanvasGroup>();
  DoubleButton =
      Clickable("Double", row.Button("Coin", {.Text = TextKey::coins_double_button_label, .Icon = "video", .Grow = 1}));
  // Escape collects just like Enter, so the key that closes other dialogs doesn't pass over the
  // reward here.
  CollectButton = Clickable("Collect", row.Button("Primary", {.Text = TextKey::coins_collect_button_label, .Grow = 1}),
                            {Key::Enter, Key::Escape});

  // The tag is a child of the double button, centred on its upper edge, so it disappears whenever
  // Init hides that button.
  auto hint =
      Builder(DoubleButton->Owner()).Pinned("CanLevelUp", Anchors::At(0.5f, 1), {0, 30}, {0, 19}).Boxed("tag", "xp");
  hint.Add<Row>(Row::Options{.Padding = Margins::Of(12, 0), .ChildAlignment = Align::Center});
  // The tag is pinned with a width of 0 and a height of 30. The fitter widens it to the translated
  // text plus the padding of 12 on both sides and leaves the height alone.
  hint.Add<ContentFitter>(ContentFitter::Fit::Preferred, ContentFitter::Fit::Unchanged);
  hint.Text("tag", TextKey::level_up_tag, {.Color = "card"});
  hint.Here.SetActive(false);
  CanLevelUpObj = hint.Here;
}

}
