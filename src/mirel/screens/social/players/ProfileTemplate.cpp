/*
 * Builds the layout of a profile page: a card with the banner, name, facts and counters, and below
 * it the badges and streaks. The helpers store references in ProfileController::Parts, and
 * SetProfileInfo fills them later, which is why many texts start empty. The order of the calls in
 * Add is the order on the page. `Whose` affects only the counters, which are buttons in the
 * player's own profile and plain boxes in another's.
 */
#include "mirel/screens/social/Looks.h"
#include "mirel/screens/social/players/ProfileController.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Social {

namespace {

constexpr float AvatarSize = 128, Inset = 17;

void AddBanner(Builder& card) {
  constexpr std::string_view games[] = {"crossword", "permuto", "hashtag", "wordchain", "sudoku"};
  auto signs = card.Child("Banner", {.Height = 88}).Filling("Band", 3).Boxed("banner").Filling("Signs");
  // The group fades all the signs together, so a single alpha value is enough for the whole band.
  signs.Add<CanvasGroup>().SetAlpha(0.24f);
  // `place` counts from 0 to 4 and gives both coordinates. Across, the anchors go from 0.37 to
  // 0.37 + 4 * 0.135 = 0.91. Even places are at 0.75 and odd ones at 0.25, so the signs alternate
  // between high and low.
  for (float place = 0; auto game : games) {
    bool isHigh = int(place) % 2 == 0;
    auto sign = signs.Pinned("Sign", Anchors::At(0.37f + place * 0.135f, isHigh ? 0.75f : 0.25f), {44, 44});
    sign.Add<DsImage>(fmt::format("{}-plain", game)).SetColor("brand");
    place++;
  }
}

void AddName(Builder& card, ProfileController& profile) {
  auto& parts = profile.Parts;
  auto ring = card.Pinned("Ring", Anchors::At(0, 1), {AvatarSize + 12, AvatarSize + 12}, {13, -20});
  ring.Boxed("patch-round", "card").Add<Row>(Row::Options{.ChildAlignment = Align::Center});
  parts.MainInfo.Avatar = RemotePicture::Add(ring, AvatarSize);

  // The ring is pinned to the card and takes no place in this row, so the margin must keep the
  // name clear of it. The ring is 128 + 12 = 140 wide and the margin is 128 + 36 = 164. Both
  // follow AvatarSize.
  Margins besideAvatar{.Left = AvatarSize + 36, .Right = Inset};
  auto row = card.Row({.Height = 60, .Spacing = 8, .Padding = besideAvatar, .Stretch = false});
  auto name = row.Column({.Grow = 1});
  parts.MainInfo.AddUsername(name, "heading");
  parts.MainInfo.AddId(name);
  // The name column grows into the free width, so a button that is added here later stands after
  // it, at the end of the row.
  parts.Action = row.Row({.Stretch = false}).Here;
}

void AddFacts(Builder& card, ProfileController& profile) {
  auto row = card.Row({.Spacing = 7, .Padding = Margins::Of(Inset + 2, 0), .Members = Align::Left, .Stretch = false});
  row.Icon("globe", 24, "soft");
  profile.Parts.Place = row.PlayerText("pill");
  row.Child("Space", {.Width = 8});
  row.Icon("star", 24);
  profile.Parts.Level = row.Text("pill", "");
  row.Gap();
  profile.Parts.VerifiedButton = Clickable("Verified", row.Round("open"));
}

ProfileController::Counter AddCounter(Builder& row, std::string name, TextKey title, ProfileController::Whose whose) {
  ProfileController::Counter counter;
  Stack stack{.Height = 62, .Grow = 1, .Spacing = 9, .Stretch = false};
  bool isMine = whose == ProfileController::Whose::Mine;
  // Both kinds of face use the same stack, so the counters have the same measures in either
  // profile and the code below can treat them alike.
  auto face = isMine ? row.Pressable("Ghost", stack, Axis::Horizontal) : row.Row(stack).Boxed("picture");
  counter.Number = face.Text("heading", "");
  // The node of the number gets a name of its own, for example "FollowersNumber", apart from that
  // of the button.
  counter.Number->Owner().Name = name + "Number";
  face.Text("pill", title, {.Color = "soft"});
  // In another player's profile Button stays null, so code that uses it must check it or know
  // whose profile this is.
  if (isMine) counter.Button = Clickable(name, face.Control());
  return counter;
}

void AddBadges(Builder& column, ProfileController& profile) {
  auto section = column.Column({.Spacing = 8});
  profile.Parts.BadgesSection = section.Here;
  // The heading is empty because ShowBadges writes the total into it. The search gets the text out
  // of the heading that has just been built.
  profile.Parts.TotalBadges = *AddHeading(section, "").Here.FindBelow<TextController>();
  auto shelf = section.Panel("card", {.Padding = Margins::Of(3, 12)});
  // ShowBadges destroys everything below this node, so nothing that must last may be put in it.
  profile.Parts.Badges = shelf.ScrollingRow({.Height = 108}).Here;
}

}

ProfileController& ProfileController::Add(Builder& ui, Whose whose) {
  auto column = ui.Scrolling({.Grow = 1, .Spacing = CardGap, .Padding = {.Bottom = CardGap}});
  // The controller must exist before the helpers run, because they write to its Parts.
  auto& profile = column.Add<ProfileController>();
  auto card = column.Panel("card", {.Spacing = 12, .Padding = {.Bottom = 20}});
  AddBanner(card);
  AddName(card, profile);
  AddFacts(card, profile);

  auto counters = card.Row({.Spacing = CardGap, .Padding = Margins::Of(Inset, 0)});
  // The row is kept so that SetProfileInfo can hide both counters at once.
  profile.Parts.Counters = counters.Here;
  profile.Parts.Followers = AddCounter(counters, "Followers", TextKey::profile_followers, whose);
  profile.Parts.Following = AddCounter(counters, "Following", TextKey::profile_following, whose);

  AddBadges(column, profile);
  auto streaks = column.Column({.Spacing = 8});
  AddHeading(streaks, TextKey::profile_general_stats);
  // The cards have a column of their own because ShowStreaks destroys all its children. If they
  // were placed directly in `streaks`, the heading would go too.
  profile.Parts.Streaks = streaks.Column({.Spacing = CardGap}).Here;
  return profile;
}

}
