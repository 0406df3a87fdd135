/*
 * Builds the social page and its locked counterpart. The templates create the nodes and store
 * references to them in the page controllers, whose OnInit then supplies the behaviour. The social
 * page holds a sub tab bar and the form for creating a profile, and the locked page is a dialog
 * panel with a list of what awaits the player.
 */
#include "mirel/screens/social/SocialTabPageController.h"
#include "mirel/screens/social/feed/FeedTabPageController.h"
#include "mirel/screens/social/friends/FriendsTabPageController.h"
#include "mirel/screens/social/profile/CreateProfileController.h"
#include "mirel/screens/social/profile/ProfileTabPageController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/tabs/SubTabBarController.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Social {

namespace {

// The text takes the width that the icon leaves.
void AddPromise(Builder& list, std::string_view icon, TextKey text) {
  auto row = list.Row({.Spacing = 16, .Members = Align::Left, .Stretch = false});
  row.Icon(icon, 40);
  row.Text("strong", text, {.Grow = 1});
}

}

const Template<SocialTabPageController> SocialTabPageTemplate = [](Builder& ui) -> SocialTabPageController& {
  auto page = ui.Filling("SocialPage");
  auto& social = page.Add<SocialTabPageController>();
  // The order has to match the SubTab enum, by which the controller opens pages and sets dots. The
  // buttons and the form both start out here, and the controller decides which of them is visible.
  social.TabBarController =
      Tabs::SubTabBarController::Add(page, {{"FeedTab", "feed", TextKey::tab_feed, FeedTabPageTemplate},
                                            {"FriendsTab", "people", TextKey::tab_friends, FriendsTabPageTemplate},
                                            {"ProfileTab", "person", TextKey::tab_profile, ProfileTabPageTemplate}});
  social.CreateProfileModal = CreateProfileController::Add(page);
  return social;
};

const Template<SocialLockedTabPageController> SocialLockedTabPageTemplate =
    [](Builder& ui) -> SocialLockedTabPageController& {
  auto page = ui.Filling("SocialLockedPage");
  auto& locked = page.Add<SocialLockedTabPageController>();
  auto panel = Dialogs::DialogPanel(page);
  Dialogs::DialogIcon::Add(panel, "lock", "brand");
  panel.Text("heading", TextKey::social_feed_new_block_modal_title);
  // The text is empty at first because the level comes from the configuration, which ShowLevel
  // fills in during OnInit.
  locked.LevelToUnlockText = Dialogs::DialogMessage(panel, "");

  auto promises = panel.Panel("picture", {.Spacing = 14, .Padding = Margins::Of(26, 22)});
  AddPromise(promises, "avatar-1", TextKey::social_feed_block_modal_text_2);
  AddPromise(promises, "badge-star", TextKey::social_feed_block_modal_text_3);
  AddPromise(promises, "piggy", TextKey::social_feed_block_modal_text_4);
  panel.Text("small", TextKey::social_feed_new_block_modal_text_2);

  auto buttons = Dialogs::DialogButtons(panel);
  // The button gets its action in OnInit, where a press calls CheckPreviousTab on the scene.
  locked.ConfirmButton = Clickable("Ok", buttons.Button("Primary", {.Text = TextKey::ok_label, .Grow = 1}));
  return locked;
};

}
