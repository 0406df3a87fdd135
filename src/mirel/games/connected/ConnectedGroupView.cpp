/*
 * Draws groups in three forms: a round mark, a wide bar for a found group, and a small pill for a
 * theme that is revealed but not yet found. They take their colours and sign from LookOf, which
 * keeps the two matched. The container compares the groups with the names it shows at each update,
 * and unfolds or folds only those that changed.
 */
#include "mirel/games/connected/ConnectedGroupView.h"

#include "mirel/widgets/controls/Texts.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/layout/LayoutElement.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Connected {

namespace {

constexpr float NameHeight = 48;  // includes the gap to the next name

void AddSign(Builder& ground, const GroupLook& look, std::string_view color) {
  auto sign = ground.Filling("Sign");
  // The sign covers the middle 56 percent of its ground, from 22 to 78 percent, so it scales with
  // a mark of any size.
  sign.Here.Place.SetAnchors({{0.22f, 0.22f}, {0.78f, 0.78f}});
  sign.Add<DsImage>(look.Sign).SetColor(color);
}

void AddEmblem(Builder& bar, const GroupLook& look) {
  auto emblem = bar.Child("Emblem", {.Width = 84, .Height = 84});
  emblem.Filling("Link", 17).Boxed("group-link");
  for (Vec2 corner : {Vec2{0, 0}, Vec2{0, 1}, Vec2{1, 0}, Vec2{1, 1}}) {
    auto bead = emblem.Pinned("Bead", Anchors::At(corner.X, corner.Y), {38, 38}).Boxed("group-bead");
    AddSign(bead, look, look.Color);
  }
}

Node& AddName(Builder list, const ConnectedGroup& group) {
  auto& look = LookOf(group.Color);
  auto room = list.Child(fmt::format("Theme-{}", group.Number), {.Height = NameHeight});
  // The pill is 42 high and centred in a room of 48, which leaves the gap of 6 between names.
  // Unfold changes the room, so the gap shrinks along with the pill.
  auto row = room.Pinned("Pill", {{0, 0.5f}, {1, 0.5f}}, {0, 42}).Boxed("track", look.Wash);
  row.Add<Row>(Row::Options{.Spacing = 8, .Padding = {.Left = 6, .Right = 16}, .ChildAlignment = Align::Left});
  DrawMark(row.Child("Mark", {.Width = 31, .Height = 31}), group.Color);
  row.Text("pill", Filled(TextKey::connected_group_gameplay, group.Number), {.Color = std::string(look.Color)});
  row.PlayerText("pill", group.Theme, {.Height = 38, .Grow = 1});
  return room.Here;
}

// Changes the layout height together with the scale, because scaling alone would leave the name's
// full space in the list. The node must outlive the motion, which refers to it.
Motion Unfold(Node& name, float from, float to) {
  auto show = [&name](float part) {
    name.Find<LayoutElement>()->Set({.MinHeight = NameHeight * part, .PreferredHeight = NameHeight * part});
    name.Place.SetScale(part);
  };
  // Sets the first state at once, so a new name is not seen at full size before the motion begins.
  show(from);
  return Animate(name).Between(from, to, 0.3f, show);
}

}

const GroupLook& LookOf(ConnectedTileColor color) {
  static constexpr GroupLook looks[] = {
      {"group-purple", "group-purple-wash", "sign-diamond"},
      {"group-blue", "group-blue-wash", "sign-ring"},
      {"group-green", "group-green-wash", "sign-square"},
      {"group-yellow", "group-yellow-wash", "sign-triangle"},
  };
  // Colour values start at 1. A value of 0 gives index -1 and 5 gives index 4; both lie outside
  // the table and get the first look.
  int index = int(color) - 1;
  return looks[index >= 0 && index < std::ssize(looks) ? index : 0];
}

void DrawMark(Builder disc, ConnectedTileColor color) {
  disc.Boxed("dot", LookOf(color).Color);
  AddSign(disc, LookOf(color), "on-group");
}

void DrawGroupBar(Builder bar, const ConnectedGroup& group) {
  auto& look = LookOf(group.Color);
  bar.Named(fmt::format("Group-{}", group.Number)).Boxed("group", look.Color);
  auto row = bar.Filling("Content");
  row.Add<Row>(Row::Options{.Spacing = 22, .Padding = Margins::Of(24, 6), .ChildAlignment = Align::Left});
  AddEmblem(row, look);

  auto texts = row.Column({.Grow = 1, .Members = Align::Left});
  texts.PlayerText("heading", group.Theme, {.Color = "on-group", .Height = 40});
  texts.PlayerText("card", group.ConcatenatedWords(), {.Color = "on-group"});
}

ConnectedGroupsContainerController& ConnectedGroupsContainerController::Add(Builder& body) {
  return body.Column({.Padding = {.Left = 22, .Right = 22, .Bottom = 6}})
      .Named("Themes")
      .Add<ConnectedGroupsContainerController>();
}

void ConnectedGroupsContainerController::UpdateGroupNames(const std::vector<ConnectedGroup>& groups) {
  for (auto& group : groups) {
    // A name is wanted from the moment its theme is revealed until its group is found. A group
    // found without the power-up is revealed and found together, so it never gets a name here.
    bool shown = names_.contains(group.Number), wanted = group.Revealed && !group.Found;
    if (wanted && !shown) {
      auto& name = AddName(Builder(Owner()), group);
      // Keeps the names sorted by group number: if 1 and 4 are shown, 3 takes the place of 4 and
      // pushes it down. Without a higher number the name stays last.
      if (auto next = names_.upper_bound(group.Number); next != names_.end())
        name.SetSiblingIndex(next->second->SiblingIndex());
      names_[group.Number] = name;
      // Names that exist at the first update appear without a motion, as when a stored puzzle is
      // opened.
      if (animated_) Unfold(name, 0, 1);
    } else if (shown && !wanted) {
      // The entry leaves the map before the motion starts, so another update during the fold does
      // not start it again.
      Node& name = *names_.extract(group.Number).mapped();
      Unfold(name, 1, 0).OnComplete([&name] { name.SetActive(false); });
    }
  }
  animated_ = true;
}

}
