/*
 * Starts the feed page and fills it. OnInit prepares the piggy bank and the list, starts the
 * request for the posts without waiting for it, and opens the tutorial if the service asks for it.
 * The answer is turned into one FeedEntry per post and handed to the list.
 */
#include "mirel/screens/social/feed/FeedTabPageController.h"

#include "mirel/screens/social/feed/FeedListController.h"
#include "mirel/screens/social/feed/PiggyBankBarController.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/social/SocialFeedService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "mirel/widgets/tutorial/TutorialController.h"

namespace Mirel::Social {

Task<> FeedTabPageController::OnInit() {
  // The list sends the result of a like to the piggy bank, so both are set up before the posts are
  // requested.
  PiggyBank->Init(Scene());
  List->Init(Scene(), *PiggyBank);
  GetFeed().Detach();
  if (Scene().GetService<SocialFeedService>().ShouldShowFeedTutorial()) OpenTutorial();
  return Ready();
}

Task<> FeedTabPageController::GetFeed() {
  auto& feed = Scene().GetService<SocialFeedService>();
  auto posts = co_await Loading::ShowLoading(Scene().GetApplication(), [&] { return feed.Get(); });
  // The page can be destroyed during the request, and then its members must not be touched.
  if (!Gone()) BuildFeed(posts.Data);
}

void FeedTabPageController::BuildFeed(const std::vector<Post>& posts) {
  using enum FeedEntry::LikeState;
  auto& feed = Scene().GetService<SocialFeedService>();
  std::vector<FeedEntry> entries;
  // A post that the player has already liked starts as Given, so its row shows the filled heart
  // instead of the button.
  for (auto& post : posts)
    entries.push_back({.Post = post,
                       .Like = feed.HasPlayerLikedPost(post.Id) ? Given : Possible,
                       .OffersFollow = !post.Player.Followed});
  List->Show(std::move(entries));
  EmptyNote->SetActive(posts.empty());
}

// The tutorial counts as seen when it opens.
void FeedTabPageController::OpenTutorial() {
  using Analytics::OnboardingType;
  auto& analytics = Scene().GetService<Analytics::MirelAnalyticsService>();
  analytics.onboarding_started(OnboardingType::SocialFeed, Scene().GoToSocialOrigin);
  Scene().GetService<Tutorial::GameFlagsService>().CompleteFlag(FlagType::SocialFeedTutorial);
  hiddenTabBar_ = Scene().TabBar->Vfx;
  hiddenTabBar_->Hide();

  auto& tutorial = Owner().Add<Tutorial::TutorialController>();
  tutorial.DisableClose();
  tutorial.HomeInit(Tutorial::MenuTutorialType::Feed);
  tutorial.OpenTutorial([this, &analytics](const std::string&) {
    analytics.onboarding_completed(OnboardingType::SocialFeed, Scene().GoToSocialOrigin);
    ShowTabBar();
  });
}

void FeedTabPageController::ShowTabBar() {
  // The exchange empties the reference, so the bar is shown again once, although both the end of
  // the tutorial and Destroyed come here. Without a tutorial it is null and nothing happens.
  if (auto bar = std::exchange(hiddenTabBar_, nullptr)) bar->Show();
}

}
