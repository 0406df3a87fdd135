/*
 * Builds three flame dialogs out of shared pieces: a status dialog, a recovery dialog and a dialog
 * about a change. In each template the controller is added early, and its Parts are then filled in
 * as the widgets are made, so the controller can reach them later. FlameStatusView is built in two
 * steps, AddFlame and AddRings, which lets a template put other widgets in between. No clicks are
 * bound to actions here; that is left to the controllers.
 */
#include "mirel/widgets/coins/CostButtonLayoutController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/dialogs/OverlayVfx.h"
#include "mirel/widgets/flame/FlameIconVfx.h"
#include "mirel/widgets/flame/FlameRecoverModal.h"
#include "mirel/widgets/flame/FlameStatusModal.h"
#include "mirel/widgets/flame/FlameStatusView.h"
#include "mirel/widgets/flame/UpdateFlameModalController.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/scene/Canvas.h"

namespace Mirel::Flame {

using namespace Dialogs;

namespace {

// The preset is a parameter because sharing is the main action in one dialog and a side action in
// the other.
ButtonController& AddShareButton(Builder& buttons, std::string_view preset) {
  return Clickable("Share", buttons.Button(preset, {.Text = TextKey::flame_share_button, .Icon = "share", .Grow = 1}));
}

}

const Template<FlameStatusModalController> FlameStatusModalTemplate = [](Builder& ui) -> FlameStatusModalController& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<FlameStatusModalController>();
  auto& parts = dialog.Parts;
  panel.Text("heading", TextKey::flame_status_title);
  parts.View = FlameStatusView::AddFlame(panel);
  parts.View->AddRings(panel);

  auto buttons = DialogButtons(panel);
  parts.ShareButton = AddShareButton(buttons, "Primary");
  // Enter shares here, as this is the main button. In the update dialog Enter belongs to Continue.
  parts.ShareButton->Owner().Add<ButtonKey>(Key::Enter);
  parts.CloseButton = AddCloseButton(panel);
  return dialog;
};

const Template<FlameRecoverModalController> FlameRecoverModalTemplate = [](Builder& ui) -> auto& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<FlameRecoverModalController>();
  auto& parts = dialog.Parts;
  auto picture = panel.Row({.Padding = {.Top = 8, .Bottom = 8}, .Stretch = false});
  // The icon's state is fixed, so this dialog needs no flame data to draw it.
  FlameIconVfx::Add(picture, 150).SetState(FlameState::Apagada);
  panel.Text("heading", TextKey::flame_update_modal_title_down_3);
  parts.BodyText = DialogMessage(panel, TextKey::flame_recover_modal);
  parts.Buttons = panel.Add(CostButtonsTemplate);
  parts.CloseButton = AddCloseButton(panel);
  return dialog;
};

const Template<UpdateFlameModalController> UpdateFlameModalTemplate = [](Builder& ui) -> UpdateFlameModalController& {
  auto all = ui.Filling("UpdateFlameModal");
  all.Add<Canvas>(20).OverrideSorting(true);  // in front of the header and the tab bar
  // The controller sits on the root and not on the panel, so its Owner() includes the scrim, and
  // switching it off hides both.
  auto& dialog = all.Add<UpdateFlameModalController>();
  auto& parts = dialog.Parts;
  parts.Scrim = all.Add<OverlayVfx>();
  // The scrim is made before the panel, so the panel is drawn over it.
  parts.Scrim->Init(all.Filling("Scrim").Add<DsImageSolid>("scrim"));

  auto panel = DialogPanel(all);
  parts.Panel = panel.Add<ModalVfx>();
  panel.Child("RoomForRays", {.Height = 12});
  parts.View = FlameStatusView::AddFlame(panel);
  // Title and subtitle start empty because OpenUpdateFlameModal fills them at each opening.
  parts.Title = panel.Text("heading", "");
  parts.Subtitle = DialogMessage(panel, "");
  parts.View->AddRings(panel);

  auto buttons = DialogButtons(panel);
  parts.ShareButton = AddShareButton(buttons, "Ghost");
  parts.ContinueButton =
      Clickable("Continue", buttons.Button("Primary", {.Text = TextKey::level_modal_button, .Grow = 1}), {Key::Enter});
  parts.CloseButton = AddCloseButton(panel);
  // The dialog is built together with its screen and stays inactive until OpenUpdateFlameModal
  // activates the root.
  all.Here.SetActive(false);
  return dialog;
};

}
