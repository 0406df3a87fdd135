/*
 * Runs two dialogs that show another player's profile: one loads it at once, the other starts from
 * a list of players. Both rely on OtherPlayerProfileController, whose Init must come before Fetch
 * because it stores the screen that Fetch uses. Fetch opens the profile only if the load succeeds,
 * and its result tells the dialog whether to close or to hide the list.
 */
#include "mirel/screens/social/players/PlayerDialogs.h"

#include "mirel/screens/social/InviteFriends.h"
#include "mirel/screens/social/players/ProfileController.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Social {

void OtherPlayerProfileController::Init(IGenericSceneManager& screen, FollowOrigin origin) {
  screen_ = screen;
  FollowButton->Init(screen.GetService<ProfileService>(), origin);
}

Task<bool> OtherPlayerProfileController::Fetch(Guid player) {
  auto& profiles = screen_->GetService<ProfileService>();
  auto fetch = [&] { return profiles.GetOtherProfile(player); };
  auto profile = co_await Loading::ShowLoading(screen_->GetApplication(), fetch, /*canCancel=*/true);
  // The page may have been destroyed during the wait. Open would then touch parts that no longer
  // exist, so this case also counts as not shown.
  if (profile.Fail() || Gone()) co_return false;
  Open(profile.Data);
  co_return true;
}

void OtherPlayerProfileController::Open(const FullOtherProfile& profile) {
  // The template leaves the page hidden, so it is turned on here, when there is something to show.
  Owner().SetActive(true);
  Profile->SetProfileInfo(profile, /*withFriends=*/true);
  FollowButton->SetProfile({profile, profile.FollowsYou, profile.Followed});
}

void OtherPlayerModalController::Init(Guid player, FollowOrigin origin) {
  CloseButton->SetClick([this] { Close(); });
  ProfileModal->Init(*Scene, origin);
  Load(player).Detach();
}

Task<> OtherPlayerModalController::Load(Guid player) {
  bool shown = co_await ProfileModal->Fetch(player);
  // After a failed or cancelled load there is nothing to show, so the dialog closes, unless it has
  // gone already.
  if (!shown && !Gone()) Close();
}

void FollowerModalController::Init(ProfileList profiles, TextKey title) {
  CloseButton->SetClick([this] { Close(); });
  InviteFriendButton->SetClick([this] { InviteFriends(Scene.Get()).Detach(); });
  ProfileModal->Init(*Scene, FollowOrigin::FollowersModal);
  ProfileModal->BackButton->SetClick([this] { BackToList(); });
  List->Init({.Profiles = Scene->GetService<ProfileService>(),
              .Origin = FollowOrigin::FollowersModal,
              .OpenProfile = [this](auto& profile) { OpenProfile(profile.Id).Detach(); }});
  Describe(std::move(profiles), title);
}

void FollowerModalController::Describe(ProfileList profiles, TextKey title) {
  Title->SetText(Words(title));
  // This must come before Show, because the profiles are moved away there.
  EmptyNote->SetActive(profiles.empty());
  List->Show(std::move(profiles));
}

Task<> FollowerModalController::OpenProfile(Guid player) {
  // The list is hidden only when the profile is on the screen. After a failed or cancelled load it
  // stays, and the player can choose again.
  if (co_await ProfileModal->Fetch(player)) ListPanel->SetActive(false);
}

void FollowerModalController::BackToList() {
  ProfileModal->Owner().SetActive(false);
  ListPanel->SetActive(true);
}

LegacyModalSceneData OtherPlayerModal(const OtherBaseProfile& profile, FollowOrigin origin) {
  // Only the Id is kept, because the dialog loads the full profile itself.
  auto setUp = [player = profile.Id, origin](OtherPlayerModalController& dialog) { dialog.Init(player, origin); };
  return {"OtherPlayerModal", OtherPlayerModalTemplate, setUp};
}

LegacyModalSceneData FollowersModal(ProfileList profiles, TextKey title) {
  // The lambda copies the profiles and the title, so they still exist when the dialog is set up
  // after this function has returned.
  auto setUp = [=](FollowerModalController& dialog) { dialog.Init(profiles, title); };
  return {"FollowersModal", FollowersModalTemplate, setUp};
}

}
