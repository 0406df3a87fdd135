#include "mirel/widgets/missions/GroupCardController.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsLayoutChanger.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Missions {

const Template<GroupCardController> GroupCardTemplate = [](Builder& ui) -> GroupCardController& {
  auto card = ui.Row({.Spacing = 14, .Padding = Margins::All(17), .Stretch = false}).Named("GroupCard").Boxed("wash");
  auto& controller = card.Add<GroupCardController>();
  card.Icon("badge-friends", 69);

  auto lines = card.Column({.Grow = 1, .Spacing = 2, .Members = Align::Left});
  auto& invitation = lines.Text("strong", TextKey::card_facebook_info_title).Owner();
  auto& reward = lines.Text("small", TextKey::card_facebook_info_text).Owner();
  auto& groupName = lines.Text("strong", TextKey::app_name).Owner();
  groupName.Name = "GroupName";

  auto face = card.Pressable("Ghost", {.Width = 66, .Height = 54, .Stretch = false});
  auto& action = face.Icon("person-add", 30);
  controller.Button = Clickable("Group", face.Control());

  auto showJoined = [&] {
    invitation.SetActive(false);
    reward.SetActive(false);
    action.SetSprite(DsImageComponent("open"));
  };
  controller.Card = card.Add<DsLayoutChanger>();
  controller.Card->Record({{"Default", [&] { groupName.SetActive(false); }}, {"Joined", showJoined}});
  return controller;
};

}
