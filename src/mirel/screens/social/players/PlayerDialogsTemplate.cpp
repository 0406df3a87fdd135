/*
 * Builds the node trees of the two player dialogs and stores references to the parts that the
 * controllers use later. Both dialogs put the same kind of profile page into a tall panel, and the
 * second one also has a page with the list. No click handlers are set and no data is loaded here;
 * that is left to Init.
 */
#include "mirel/screens/social/Looks.h"
#include "mirel/screens/social/players/PlayerDialogs.h"
#include "mirel/screens/social/players/ProfileController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Social {

namespace {

Builder AddPage(Builder& panel, std::string name, const Words& title) {
  auto page = panel.Filling(std::move(name), 18);
  page.Add<Column>(Column::Options{.Spacing = 14, .ChildAlignment = Align::Center, .ExpandWidth = true});
  page.Text("heading", title, {.Height = 49});
  return page;
}

OtherPlayerProfileController& AddProfilePage(Builder& panel) {
  auto page = AddPage(panel, "OtherProfile", TextKey::tab_profile);
  auto& other = page.Add<OtherPlayerProfileController>();
  other.Profile = ProfileController::Add(page, ProfileController::Whose::Another);
  // The profile has an empty row beside the name. A new builder on that node puts the follow
  // button there instead of at the end of the page.
  Builder action(*other.Profile->Parts.Action);
  other.FollowButton = FollowButtonController::Add(action, 52);
  other.BackButton = Clickable("Back", page.Pinned("Corner", Anchors::At(0, 1), {49, 49}).Round("back"), {Key::Back});
  // The page stays hidden until OtherPlayerProfileController::Open has a profile to show. In the
  // dialog with a list, the list is seen first.
  page.Here.SetActive(false);
  return other;
}

}

const Template<OtherPlayerModalController> OtherPlayerModalTemplate = [](Builder& ui) -> OtherPlayerModalController& {
  auto panel = TallPanel(ui);
  auto& dialog = panel.Add<OtherPlayerModalController>();
  dialog.ProfileModal = AddProfilePage(panel);
  // There is no list to return to in this dialog, so only the close button remains.
  dialog.ProfileModal->BackButton->SetActive(false);
  dialog.CloseButton = Dialogs::AddCloseButton(panel);
  return dialog;
};

const Template<FollowerModalController> FollowersModalTemplate = [](Builder& ui) -> FollowerModalController& {
  auto panel = TallPanel(ui);
  auto& dialog = panel.Add<FollowerModalController>();
  // The heading is empty at first, because Describe sets the title that the caller has chosen.
  auto list = AddPage(panel, "Players", "");
  dialog.ListPanel = list.Here;
  // At this point the heading is the only text that has been added to the page, so the search
  // finds the title. Keep this before the note and the buttons, which bring texts of their own.
  dialog.Title = *list.Here.FindBelow<TextController>();
  dialog.EmptyNote =
      AddEmptyNote(list, TextKey::friends_onboarding_title, TextKey::feed_post_promo_invite_friends).Here;
  dialog.List = FollowerListController::Add(list);
  auto foot = list.Column({.Padding = {.Bottom = 8}});
  dialog.InviteFriendButton =
      Clickable("Invite", foot.Button("Primary", TextKey::profile_invite_friends_button), {Key::Enter});

  // The profile page is added to the panel and not to the list page, so it stays visible when
  // ListPanel is hidden.
  dialog.ProfileModal = AddProfilePage(panel);
  dialog.CloseButton = Dialogs::AddCloseButton(panel);
  return dialog;
};

}
