/*
 * Shows the player's own profile as a tab and runs what starts there: the follower lists, the
 * editor and the purchase of avatars. OnInit starts the fetch without waiting for it, and the
 * widgets are wired only when the profile has arrived. From then on the profile service's events
 * redraw the page from the service's copy. Editing and buying form a loop: the editor hands an
 * avatar to the purchase dialog, and spending the coins opens a newly fetched editor. The page can
 * disappear during a wait, so its coroutines check Gone() before they use it again.
 */
#include "mirel/screens/social/profile/ProfileTabPageController.h"

#include "mirel/screens/social/Looks.h"
#include "mirel/screens/social/Onboarding.h"
#include "mirel/screens/social/players/PlayerDialogs.h"
#include "mirel/screens/social/players/ProfileController.h"
#include "mirel/screens/social/profile/EditProfileModalController.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "mirel/widgets/coins/SpendCoins.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/scene/SceneFadeVfx.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Social {

namespace {

Task<> RefreshWallet(Tabs::TabScene* scene) {
  // The header is taken before the wait and tested after it, because the scene may have closed by
  // the time the wallet arrives. The scene pointer itself isn't used after the wait.
  Ref header = scene->Header;
  auto wallet = co_await scene->GetService<Coins::WalletService>().RequestWallet();
  if (wallet.Ok() && header) header->UpdateWalletHeader();
}

}

const Template<ProfileTabPageController> ProfileTabPageTemplate = [](Builder& ui) -> ProfileTabPageController& {
  auto column = PageColumn(ui, "ProfilePage");
  auto& page = column.Add<ProfileTabPageController>();
  auto& parts = page.Parts;
  parts.SceneFade = column.Add<SceneFadeVfx>();
  parts.Profile = ProfileController::Add(column, ProfileController::Whose::Mine);

  // The button is built into the slot that the profile widget keeps for an action, so
  // Parts.Profile must exist first.
  Builder action(*parts.Profile->Parts.Action);
  parts.EditButton =
      Clickable("Edit", SmallButton(action, "Primary", "edit", TextKey::profile_edit_title, 52).Control());
  Builder followers(parts.Profile->Parts.Followers.Button->Owner());
  // The dot hangs on the node of the followers button, so it moves with it. UpdateScreenData
  // switches it on and off.
  parts.FollowersGreenNotification =
      followers.Pinned("NewFollowers", Anchors::At(1, 1), {18, 18}, {4, 4}).Boxed("dot").Here;
  parts.Toast = FeedbackController::Add(column, Anchors::At(0.5f, 0), {0, 30});
  return page;
};

Task<> ProfileTabPageController::OnInit() {
  profiles_ = Scene().GetService<ProfileService>();
  // Detached, so the tab is ready at once and doesn't wait for the server. The service must be
  // stored before this call, which uses it.
  GetProfile().Detach();
  return Ready();
}

Task<> ProfileTabPageController::GetProfile() {
  // The steps below rely on a profile being set when this returns, since UpdateScreenData reads it
  // with value().
  co_await Loading::LoadUntilDone(Scene().GetApplication(), [this] { return profiles_->GetMyProfile(); });
  if (Gone()) co_return;
  ShowOnboardingModal();
  InitScreenData();
  Parts.SceneFade->Enter().Detach();
}

void ProfileTabPageController::ShowOnboardingModal() {
  auto& flags = Scene().GetService<Tutorial::GameFlagsService>();
  if (flags.CheckFlagCompleted(FlagType::SocialProfileFirstAccess)) return;
  // The flag is set before the overlay opens, so the introduction isn't shown again even if the
  // player leaves in the middle of it.
  flags.CompleteFlag(FlagType::SocialProfileFirstAccess);
  Scene().LegacyPushOverlay(OnboardingProfile(Scene().GoToSocialOrigin));
}

void ProfileTabPageController::InitScreenData() {
  auto& profile = Parts.Profile->Parts;
  Parts.EditButton->SetClick([this] { OpenEditor().Detach(); });
  profile.Followers.Button->SetClick(
      [this] { OpenList(&ProfileService::GetFollowers, TextKey::profile_followers_list).Detach(); });
  profile.Following.Button->SetClick(
      [this] { OpenList(&ProfileService::GetFollowees, TextKey::profile_following_list).Detach(); });

  // Each of these events redraws the whole page. They are subscribed to only after the fetch,
  // because the handler needs a profile, and the call at the end draws the first state without
  // waiting for an event.
  profiles_->OnFollowerCountHistoryChange.Subscribe(*this, [this] { UpdateScreenData(); });
  profiles_->OnFollowStatusChange.Subscribe(*this, [this](Guid, bool) { UpdateScreenData(); });
  profiles_->OnMyProfileSet.Subscribe(*this, [this] { UpdateScreenData(); });
  UpdateScreenData();
}

void ProfileTabPageController::UpdateScreenData() {
  auto layout = Scene().GetService<Config::ConfigService>().Config().Social.LayoutType;
  Parts.Profile->SetProfileInfo(profiles_->MyProfile().value(), layout == Wire::SocialLayoutType::AllTabs);
  Parts.FollowersGreenNotification->SetActive(profiles_->HasNewFollowers());
}

// Serves both lists: the caller passes the service method to run and the title that belongs to it.
// The lambda may capture by reference, because this coroutine keeps its arguments alive until the
// wait is over. If the fetch fails, no overlay opens.
Task<> ProfileTabPageController::OpenList(ListCall call, TextKey title) {
  auto fetch = [&] { return std::invoke(call, *profiles_); };
  auto list = co_await Loading::ShowLoading(Scene().GetApplication(), fetch, /*canCancel=*/true);
  if (list.Ok() && !Gone()) Scene().LegacyPushOverlay(FollowersModal(list.Data, title));
}

Task<> ProfileTabPageController::OpenEditor() {
  // A verified player can't edit the profile. This is checked first, so the avatars aren't fetched
  // in vain.
  if (profiles_->MyProfile()->Verified)
    co_return Parts.Toast->ShowFeedback(TextKey::profile_edit_tooltip_verified, 2, FeedbackViewColor::Red);

  auto fetch = [this] { return profiles_->GetAvatars(); };
  auto avatars = co_await Loading::ShowLoading(Scene().GetApplication(), fetch, /*canCancel=*/true);
  if (avatars.Fail() || Gone()) co_return;
  Scene().LegacyPushOverlay(
      EditProfile(avatars.Data, [this] { OnProfileUpdated(); }, [this](auto& avatar) { OnPurchaseAvatar(avatar); }));
}

void ProfileTabPageController::OnProfileUpdated() {
  UpdateScreenData();
  Parts.Toast->ShowFeedback(TextKey::profile_updated_tooltip, 2, FeedbackViewColor::Green);
}

void ProfileTabPageController::OnPurchaseAvatar(const AvatarProduct& avatar) {
  // The avatar is copied into the callback, because the dialog stays open after this method has
  // returned and the reference may no longer be valid by then.
  Scene().LegacyPushOverlay(
      PurchaseAvatar(avatar, [this, avatar] { PurchaseAvatarSubmit(avatar); }, [this] { OpenEditor().Detach(); }));
}

void ProfileTabPageController::PurchaseAvatarSubmit(const AvatarProduct& avatar) {
  // Holds a Ref instead of a bare pointer and tests it, since the page may be gone when the
  // spending ends. The editor opens again only if coins were spent, so an advert watched without a
  // purchase doesn't reopen it.
  auto reopen = [page = Ref(*this)](bool /*watchedAd*/, bool spentCoins) {
    if (page && spentCoins) page->OpenEditor().Detach();
  };
  // Purchase shows a loading screen of its own, so SpendCoins is told to skip the one it would
  // show.
  Coins::SpendCoins(Scene(), {.SinkType = Coins::CoinsSinkType::PurchaseAvatar,
                              .Price = avatar.Price,
                              .SkipLoading = true,
                              .SpecificPurchaseMethod = [this, id = avatar.Id] { return Purchase(id); },
                              .OnSpend = reopen});
}

// If the player cancels, the wallet is fetched again, because only the server knows whether the avatar was paid.
Task<ServiceResponse<>> ProfileTabPageController::Purchase(Guid avatar) {
  auto purchase = [&] { return profiles_->PurchaseAvatar(avatar); };
  auto response = co_await Loading::ShowLoading(Scene().GetApplication(), purchase, /*canCancel=*/true);
  // The result is dropped on purpose: the avatar is already paid for, so a failed refresh must not
  // turn the purchase into a failure.
  if (response.Ok()) (void)co_await profiles_->GetMyProfile();  // the player wears the avatar now
  // Detached, so the answer goes back to SpendCoins without waiting for the wallet.
  if (response.Fail() && !Gone()) RefreshWallet(&Scene()).Detach();
  co_return response;
}

}
