/*
 * Builds the rows of a player list and keeps the list's data in step with follow changes. Rows are
 * recycled: SetCell passes a stored profile to FollowerController::Init, which overwrites what the
 * row showed before. The follow button updates itself, while the list updates its stored copy, so
 * a row that is bound again later shows the current status.
 */
#include "mirel/screens/social/players/FollowerController.h"

#include "mirel/screens/social/Looks.h"

namespace Mirel::Social {

const Template<FollowerController> FollowerTemplate = [](Builder& ui) -> FollowerController& {
  Stack card{.Height = FollowerController::Height, .Spacing = 8, .Padding = Margins::Of(14, 0), .Stretch = false};
  auto row = ui.Row(card).Named("Player").Boxed("card");
  auto& follower = row.Add<FollowerController>();

  auto who = row.Pressable("Clear", {.Grow = 1, .Spacing = 14, .Stretch = false}, Axis::Horizontal);
  follower.OpenButton = Clickable("OpenProfile", who.Control());
  follower.MainInfo.Avatar = RemotePicture::Add(who, 62);
  auto name = who.Column({.Grow = 1});
  follower.MainInfo.AddUsername(name, "strong");
  follower.MainInfo.AddId(name);
  follower.MainInfo.NameCharacterLimit = 16;

  follower.FollowButton = FollowButtonController::Add(row);
  return follower;
};

void FollowerController::Init(const OtherBaseProfile& profile, const RowActions& actions) {
  MainInfo.SetProfileInfo(profile);
  FollowButton->SetProfile(profile);
  // Without a service the row still shows its data, but its buttons get no actions.
  if (!actions.Profiles) return;
  FollowButton->Init(*actions.Profiles, actions.Origin);
  // A reused row needs a new handler for its new player. The lambda holds its own copies of the
  // profile and the callback, so it doesn't depend on the arguments.
  OpenButton->SetClick([profile, open = actions.OpenProfile] { open(profile); }, /*force=*/true);
}

FollowerListController& FollowerListController::Add(Builder& column) {
  CellLayout rows{.CellSize = {0, FollowerController::Height}, .Spacing = CardGap, .ContentEndMargin = CardGap};
  auto& scrolling = column.List(FollowerTemplate, rows);
  auto& list = scrolling.Owner().Add<FollowerListController>();
  list.RecyclableScrollRect = scrolling;
  return list;
}

// Profiles must not be null here, although a single row accepts null.
void FollowerListController::Init(RowActions actions) {
  actions_ = std::move(actions);
  actions_.Profiles->OnFollowStatusChange.Subscribe(*this, [this](Guid player, bool followed) {
    auto listed = std::ranges::find(profiles_, player, &OtherBaseProfile::Id);
    // The change may concern a player who isn't in this list. The search then gives the end, and
    // nothing is written.
    if (listed != profiles_.end()) listed->Followed = followed;
  });
}

void FollowerListController::Show(ProfileList profiles) {
  // The profiles are stored first, because GetItemCount and SetCell read them from here.
  profiles_ = std::move(profiles);
  RecyclableScrollController::Init();
}

}
