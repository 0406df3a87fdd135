/*
 * Turns deeds into posts and serves them as a feed whose posts can be liked. PostDeed passes a
 * deed to the Tell overload for its type and stores the achievement, if there is one. GetFeed goes
 * the other way: it loads stored posts, looks up their authors together and gives texts and
 * pictures the form that the reader needs. LikePost records a like and rewards the player who gave
 * it through the piggy bank.
 */
#include "server/social/Feed.h"

#include "server/api/Registry.h"
#include "server/badges/Badges.h"
#include "server/config/Config.h"
#include "server/content/ContentFile.h"
#include "server/content/Pages.h"
#include "server/content/Phrases.h"
#include "server/social/Directory.h"
#include "server/social/PiggyBank.h"
#include "server/social/Posts.h"
#include "server/social/Profile.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

using enum Wire::FeedMessageActionType;

constexpr int CoinsForLike = 5;

struct Liking {
  Guid Post;
};
BOOST_DESCRIBE_STRUCT(Liking, (), (Post))

std::optional<Achievement> Tell(const Call&, const Deeds::LevelReached& deed) {
  return Achievement{LevelUp, fmt::format("post-level|{}", deed.Level)};
}

// The picture is stored without the server's address, because that can change.
std::optional<Achievement> Tell(const Call& call, const Deeds::BadgeWon& deed) {
  // GetFeed puts the current host back in front of this path.
  return Achievement{ConquistaBadge, fmt::format("post-badge|{}", deed.Badge.Identificador),
                     deed.Badge.Image.Url.value().substr(call.Pages.Host.size())};
}

std::optional<Achievement> Tell(const Call&, const Deeds::DayTargetMet& deed) {
  if (deed.Target == Wire::PrizeType::Estrela) return Achievement{EstrelaDiaria, "post-star"};
  return Achievement{MetaDiaria, "post-goal"};
}

std::optional<Achievement> Tell(const Call&, const Deeds::StreakGrew& deed) {
  // Days 3, 7, 14 and 100 make a post, for example, but 4 and 50 don't.
  bool isMilestone = deed.Days == 3 || deed.Days % 7 == 0 || deed.Days % 100 == 0;
  if (!isMilestone) return {};
  return Achievement{MarcoChama, fmt::format("post-flame|{}", deed.Days)};
}

// Overload resolution prefers the exact functions above, so this one takes the remaining kinds of
// deeds. A new kind makes no post until it gets its own overload.
std::optional<Achievement> Tell(const Call&, const auto&) { return {}; }

std::string InReadersWords(const Call& call, const Posts::Post& post) {
  auto parts = ContentFile::Split(post.Text, '|');
  std::string phrase(parts.front());
  // A text without a detail, such as "post-star", has one part, which then serves as both phrase
  // and detail.
  std::string detail(parts.back());
  // Badge posts store an identifier, and the name is looked up at reading. If the badge isn't
  // found, the identifier stays.
  if (post.Type == ConquistaBadge)
    if (auto badge = Badge::Find(call, detail)) detail = badge->Name;
  return Phrases::Of(call).Say(phrase, detail);
}

// GetFeed reads the result with at(), which throws if an author is missing. PostDeed therefore
// requires a profile before it adds a post.
std::map<Guid, Directory::Entry> AuthorsOf(const std::vector<Posts::Post>& posts, const Directory& directory) {
  std::vector<Guid> ids;
  for (const auto& post : posts) ids.push_back(post.Author);
  std::map<Guid, Directory::Entry> authors;
  for (const auto& author : directory.WithIds(ids)) authors[author.Id] = author;
  return authors;
}

Wire::FeedModel GetFeed(const Call& call, const Player& player) {
  auto posts = Posts(player).Feed(ConfigFor(call, player).Global.Feed.MaxAmountPosts, call.Now);
  auto authors = AuthorsOf(posts, Directory(call, player));

  Wire::FeedModel feed;
  for (const auto& post : posts)
    feed.Posts.push_back({
        .Id = post.Id,
        .Player = authors.at(post.Author),
        .Type = post.Type,
        .Text = InReadersWords(call, post),
        .Image = {post.Picture.empty() ? std::nullopt : std::optional(call.Pages.Host + post.Picture)},
        .DateCreated = post.Created,
        .Likes = post.Likes,
    });
  return feed;
}

// A player gets coins only for the first like of a post.
Reply<Wire::LikeResultModel> LikePost(const Call& call, const Player& player, const Liking& liking) {
  Posts posts(player);
  auto author = posts.AuthorOf(liking.Post);
  if (!author) return Refuse("There is no such post");
  if (author == player.Id) return Refuse("Players can't like their own posts");

  PiggyBank bank(player);
  if (!posts.Like(liking.Post)) return Wire::LikeResultModel{.PiggyBank = bank.Contents()};
  // May be less than CoinsForLike: a bank with 48 of 50 coins takes 2.
  int coins = bank.Add(CoinsForLike);
  Announce(call, player, Deeds::PostLiked{});
  return Wire::LikeResultModel{.PiggyBank = bank.Contents(), .CoinsReceived = coins};
}

}

void PostDeed(const Call& call, const Player& player, const Deed& deed) {
  auto achievement = std::visit([&](const auto& kind) { return Tell(call, kind); }, deed);
  if (achievement && Profile(player).Exists()) Posts(player).Add(*achievement, call.Now);
}

void RegisterFeed(Registry& registry) {
  registry.AddTables(Posts::Tables);
  registry.Add(Wire::MirelApiEndpoint.FeedGet, GetFeed);
  registry.Add(Wire::MirelApiEndpoint.FeedLike, LikePost);
}

}
