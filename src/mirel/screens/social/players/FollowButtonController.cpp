/*
 * Runs a button that follows or unfollows one player. A click only sends the request; the look
 * changes when the service reports a new status through OnFollowStatusChange, or when SetProfile
 * hands over another profile. Reports are matched by player Id, so a button that has been given a
 * new player ignores news about the earlier one.
 */
#include "mirel/screens/social/players/FollowButtonController.h"

#include "mirel/screens/social/Looks.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Social {

FollowButtonController& FollowButtonController::Add(Builder& ui, float height) {
  auto face = SmallButton(ui, "Follow", "person-add", TextKey::profile_friend_follow, height);
  auto& button = Clickable<FollowButtonController>("Follow", face.Control());
  button.icon_ = *face.Here.FindBelow<DsImage>();
  return button;
}

void FollowButtonController::Init(ProfileService& profiles, FollowOrigin origin) {
  origin_ = origin;
  // std::exchange returns the previous service, so the click and the subscription are set up just
  // once, however often a recycled row calls Init. The origin is still renewed on each call.
  if (std::exchange(profiles_, profiles)) return;

  SetClick([this] { OnClickFollowButton().Detach(); });
  profiles.OnFollowStatusChange.Subscribe(*this, [this](Guid player, bool followed) {
    if (player == player_) ShowFollowed(followed);
  });
}

void FollowButtonController::SetProfile(const OtherBaseProfile& profile) {
  player_ = profile.Id;
  ShowFollowed(profile.Followed);
}

Task<> FollowButtonController::OnClickFollowButton() {
  // The button is off during the call, so a second click can't send another request.
  SetInteractable(false);
  auto call = followed_ ? profiles_->Unfollow(player_) : profiles_->Follow(player_, origin_);
  (void)co_await call;  // if the call fails, the button doesn't change
  // The button may have been destroyed during the wait, so this is checked before it is touched.
  if (!Gone()) SetInteractable(true);
}

void FollowButtonController::ShowFollowed(bool followed) {
  followed_ = followed;
  SetLabel(followed ? TextKey::profile_friend_following : TextKey::profile_friend_follow);
  icon_->SetSprite(DsImageComponent(followed ? "person-check" : "person-add"));
  InnerButton().SetSelected(followed);
}

}
