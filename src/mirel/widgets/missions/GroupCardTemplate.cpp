/*
 * Builds the card as a row with an icon, two lines of text and a button, and hands the controller
 * the two parts that it changes or listens to.
 */
#include "mirel/widgets/missions/GroupCardController.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Missions {

const Template<GroupCardController> GroupCardTemplate = [](Builder& ui) -> GroupCardController& {
  auto card = ui.Row({.Spacing = 14, .Padding = Margins::All(17), .Stretch = false}).Named("GroupCard").Boxed("wash");
  auto& controller = card.Add<GroupCardController>();
  card.Icon("badge-friends", 69);

  auto lines = card.Column({.Grow = 1, .Spacing = 2, .Members = Align::Left});
  lines.Text("strong", TextKey::card_facebook_info_title);
  // Reward is the node of this line alone, so ShowJoined hides it and leaves the title.
  controller.Reward = lines.Text("small", TextKey::card_facebook_info_text).Owner();

  controller.Button = Clickable("Group", card.Button("Ghost", {.Text = TextKey::no_ads_facebook_button, .Height = 54}));
  return controller;
};

}
