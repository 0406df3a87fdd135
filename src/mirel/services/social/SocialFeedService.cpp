/*
 * Fetches the social feed, sends likes and remembers which posts the player has liked. LoadPosts
 * has to run before HasPlayerLikedPost or Like, because both use the list that it loads. Get
 * filters and sorts the server's posts and may keep them for later calls. Like goes through the
 * piggy bank service, since the answer to a like also carries the new state of the bank.
 */
#include "mirel/services/social/SocialFeedService.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/coins/PiggyBankService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/flags/CompletedFlags.h"
#include "mirel/services/missions/MissionsService.h"
#include "mirel/services/notifications/NotificationService.h"
#include "mirel/services/social/PlayerLikeList.h"
#include "pelto/database/SaveLater.h"
#include "platform/time/WallClock.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Social {

using Wire::MirelApiEndpoint;

namespace {

// Tests a range, so it relies on LevelUp being the lowest and MarcoChama the highest known type. A
// type added outside these bounds is dropped from the feed until the bounds are moved.
bool HasUnknownType(const Post& post) {
  using enum Wire::FeedMessageActionType;
  return post.Type < LevelUp || post.Type > MarcoChama;
}

}

void SocialFeedService::LoadPosts() {
  likes_ = FirstOrNewLater<PlayerLikeList>(Utils.Database);
  // Saves only if something was removed.
  if (likes_->ClearOldPosts()) SaveLater(Utils.Database, likes_);
}

Task<ServiceResponse<std::vector<Post>>> SocialFeedService::Get() {
  if (cachedFeed_) co_return Success(*cachedFeed_);
  auto answer = co_await Api().Post<Wire::FeedModel>(MirelApiEndpoint.FeedGet);
  if (answer.Fail()) co_return Failure(answer);

  auto posts = std::move(answer.Record->Posts);
  std::erase_if(posts, HasUnknownType);
  // Posts with equal dates keep the order in which the server sent them.
  std::ranges::stable_sort(posts, std::greater(), &Post::DateCreated);

  auto& config = GetService<Config::ConfigService>().Config().Global.Feed;
  // Only a full feed is kept, counted after the filter. With a maximum of 50, 49 remaining posts
  // aren't cached, and the next call asks the server again.
  if (config.CacheFeed && std::ssize(posts) >= config.MaxAmountPosts) cachedFeed_ = posts;
  co_return Success(std::move(posts), answer);
}

bool SocialFeedService::HasPlayerLikedPost(const Guid& post) const { return likes_->Contains(post); }

Task<ServiceResponse<Wire::LikeResultModel>> SocialFeedService::Like(Post post) {
  auto& bank = GetService<Coins::PiggyBankService>();
  HttpData data{{"post", post.Id}};
  auto answer = co_await bank.PostInTurn<Wire::LikeResultModel>(MirelApiEndpoint.FeedLike, data);
  // Even if the call failed, the server may have carried it out.
  GetService<Missions::MissionsService>().MarkOutOfDate();
  if (answer.Fail()) co_return Failure(answer);

  // One moment serves both the stored like and the analytics event.
  auto now = WallClock::Now();
  likes_->Add(post.Id, now);
  SaveLater(Utils.Database, likes_);
  // Must come before IsFull, which would otherwise judge the bank as it was before this like.
  bank.SetPiggyBank(answer.Record->PiggyBank);
  if (bank.IsFull()) GetService<Notifications::NotificationService>().TryScheduleFullPiggyBank();
  GetService<Analytics::MirelAnalyticsService>().post_liked(now, post.Player.Verified, post.Player.Id, post.Type,
                                                            answer.Record->PiggyBank.Coins);
  co_return Success(*answer.Record, answer);
}

bool SocialFeedService::ShouldShowFeedTutorial() const {
  return GetService<Tutorial::CompletedFlags>().CheckFlagNotCompleted(FlagType::SocialFeedTutorial);
}

}
