/*
 * Builds the widget trees for an avatar tile, the profile editor and the dialog that sells an
 * avatar. Each template attaches its controller to a node it has just built, stores references to
 * the child widgets in that controller and returns it. Click handlers and avatar data aren't set
 * here, and both price texts start empty, so the controllers must fill them in.
 */
#include "mirel/screens/social/profile/EditProfileModalController.h"
#include "mirel/screens/social/profile/ProfileUpdateCallerController.h"
#include "mirel/widgets/controls/GridLayoutGroupCustom.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Social {

// The controller is added to the node that owns the button, so the tile and its button share one
// node. The picture and the price tag are built inside the same pressable face.
const Template<AvatarController> AvatarTemplate = [](Builder& ui) -> AvatarController& {
  auto face = ui.Pressable("Ghost", {.Stretch = false});
  auto& button = Clickable("Avatar", face.Control());
  auto& avatar = button.Owner().Add<AvatarController>();
  avatar.Button = button;
  avatar.Picture = RemotePicture::Add(face, 78);

  auto tag = face.Pinned("Price", Anchors::At(0.5f, 0), {72, 26}, {0, 3}).Boxed("pill");
  tag.Add<Row>(Row::Options{.Spacing = 3, .ChildAlignment = Align::Center});
  tag.Icon("coin", 18);
  // Keeps the whole pill as well as its text, so that the coin icon and the background can be
  // reached together with the price.
  avatar.PriceTag = tag.Here;
  avatar.PriceText = tag.Text("tag", "");
  return avatar;
};

const Template<EditProfileModalController> EditProfileModalTemplate = [](Builder& ui) -> EditProfileModalController& {
  auto panel = Dialogs::DialogPanel(ui);
  auto& dialog = panel.Add<EditProfileModalController>();
  auto& parts = dialog.Parts;
  panel.Text("heading", TextKey::profile_edit_title);
  auto picture = panel.Row({.Stretch = false});
  parts.Avatar = RemotePicture::Add(picture, 128);
  parts.ProfileUpdateCaller = ProfileUpdateCallerController::Add(panel);

  // The window has a fixed height of 346, so the buttons below keep their place however many
  // avatars the list holds.
  auto window = panel.Scrolling({.Height = 346, .Padding = {.Bottom = 8}});
  parts.AvatarList = window.Child("Avatars").Here;
  // Four cells with three gaps of 12 between them take 4 * 80 + 3 * 12 = 356 at the smallest cell
  // size and 4 * 102 + 36 = 444 at the largest.
  parts.AvatarList->Add<GridLayoutGroupCustom>(
      GridLayoutGroupCustom::Options{.Columns = 4, .MinSize = 80, .MaxSize = 102, .Spacing = {12, 16}});

  auto buttons = Dialogs::DialogButtons(panel);
  parts.CancelButton =
      Clickable("Cancel", buttons.Button("Ghost", {.Text = TextKey::profile_edit_cancel, .Grow = 1}), {Key::Escape});
  parts.SubmitButton =
      Clickable("Save", buttons.Button("Primary", {.Text = TextKey::profile_edit_save, .Grow = 1}), {Key::Enter});
  return dialog;
};

const Template<PurchaseAvatarModalController> PurchaseAvatarModalTemplate =
    [](Builder& ui) -> PurchaseAvatarModalController& {
  auto panel = Dialogs::DialogPanel(ui);
  auto& dialog = panel.Add<PurchaseAvatarModalController>();
  auto picture = panel.Row({.Stretch = false});
  dialog.Avatar = RemotePicture::Add(picture, 150);
  panel.Text("heading", TextKey::avatar_coins_modal_title);
  Dialogs::DialogMessage(panel, TextKey::avatar_coins_modal_text);

  auto price = panel.Row({.Spacing = 9, .Stretch = false});
  price.Icon("coin", 38);
  dialog.PriceText = price.Text("title", "");

  auto buttons = Dialogs::DialogButtons(panel);
  dialog.CancelButton = Clickable(
      "Cancel", buttons.Button("Ghost", {.Text = TextKey::avatar_coins_deny_button, .Grow = 1}), {Key::Escape});
  // No key is bound to this button, unlike Save in the editor, so Enter doesn't spend coins
  // through it.
  dialog.SubmitButton =
      Clickable("Buy", buttons.Button("Coin", {.Text = TextKey::avatar_coins_confirm_button, .Grow = 1}));
  return dialog;
};

}
