/*
 * Times calls to the server's API against a database filled with players, posts and follows. Town
 * fills it once, directly through the server's own classes, and prepares one request with the
 * fields for all the paths. Each benchmark then sends that request to its path and gets the answer
 * as text, with no network in between.
 */
#include <benchmark/benchmark.h>

#include "platform/files/ProgramFolders.h"
#include "server/account/Players.h"
#include "server/api/Api.h"
#include "server/content/Pages.h"
#include "server/social/Feed.h"
#include "server/social/Follows.h"
#include "server/social/Profile.h"

namespace Server {

namespace {

// A feed holds 40 times 5 posts, which is the 200 that Town sets as the maximum.
constexpr int Population = 1000, FollowedByEach = 40, PostsOfEach = 5;

// A server on which each of 1,000 players follows 40 others, so that each feed has 200 posts.
struct Town {
  Town() {
    Calls.Run([this](const Call& call) {
      if (!Calls.Overrides.Set("Global.Feed.MaxAmountPosts", "200")) throw std::logic_error("No such setting");
      Settle(call);
    });
  }
  ~Town() { std::filesystem::remove_all(Folder); }

  void Settle(const Call& call) {
    Players accounts(call.Database);
    std::vector<Player> players;
    for (int i = 0; i < Population; i++) {
      Profile(players.emplace_back(accounts.Create(call.Now))).SetName(fmt::format("player{}", i));
      // Levels 2 to 6, one post for each.
      for (int level = 2; level < 2 + PostsOfEach; level++) PostDeed(call, players.back(), Deeds::LevelReached{level});
    }
    // A loop of its own, since players are followed who come later in the list. Steps of 23 reach
    // at most 920, less than the population, so nobody follows himself or the same player twice.
    // Player 990 starts with 1,013 % 1,000, which is player 13.
    for (std::size_t i = 0; i < Population; i++)
      for (std::size_t step = 1; step <= FollowedByEach; step++)
        Follows(players[i]).Add(players[(i + step * 23) % Population].Id);

    // The caller is player 0, who follows 23, 46 and so on up to 920. Player 1 is therefore not
    // among them at the start.
    auto other = players[1].Id.ToString();
    auto post = call.Database.Value<std::string>("SELECT id FROM posts WHERE author = ?", other).value();
    Json fields{{"token", accounts.GiveToken(players[0]).ToString()},
                {"lang", "en"},
                {"country", "gb"},
                {"appVersion", "1.0"},
                {"buildNumber", "1"},
                {"deviceType", "1"},
                {"date", "2026-12-16T12:00:00+00:00"},
                {"player", other},
                {"otherPlayer", other},
                {"post", post},
                {"texto", "player"},
                {"limit", "15"}};
    Request = fields.dump();
  }

  // Members are constructed in this order, and each of Site and Calls needs those above it.
  std::filesystem::path Folder = std::filesystem::temp_directory_path() / ("mirel-town-" + Guid::Random().Digits());
  Content Shipped{ProgramFolders::Find("measure").Assets / "server"};
  Pages Site{Shipped};
  Api Calls{Folder / "server.db", Shipped, Site};
  std::string Request;  // has the fields of every call
};

// Should stay under 20 ms.
void ACallAmong1000Players(benchmark::State& state, const char* path) {
  // Built at the first call and then shared by all eight benchmarks, so what one call changes is
  // still there for the next.
  static Town town;
  // One call before the timing shows whether the path works, so that a refusal is reported instead
  // of being timed.
  auto first = Json::parse(town.Calls.Answer(path, town.Request));
  if (first["Ok"] != true) return state.SkipWithError(first.dump().c_str());
  if (first["Record"].contains("Posts")) state.counters["posts"] = double(first["Record"]["Posts"].size());
  for (auto _ : state) benchmark::DoNotOptimize(town.Calls.Answer(path, town.Request));
}

// The second argument is only the name in the report; the path after it decides which call is
// made.
BENCHMARK_CAPTURE(ACallAmong1000Players, Feed, "feed/get")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(ACallAmong1000Players, Like, "feed/like")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(ACallAmong1000Players, Search, "profile/search")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(ACallAmong1000Players, Suggestions, "profile/getsuggestions")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(ACallAmong1000Players, OwnProfile, "profile/me")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(ACallAmong1000Players, OtherProfile, "profile/other")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(ACallAmong1000Players, Follow, "social/follow")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(ACallAmong1000Players, Followers, "social/followers")->Unit(benchmark::kMillisecond);

}

}
