/*
 * Plays through calls that pay coins and points while the server is stopped and started again at
 * random moments, then checks that the totals are those of calls made once. Insist gives a call
 * one request id and repeats it, with Interrupt cutting in on some of the attempts. Restart then
 * builds a new server on the same data folder. The expected sums grow step by step through the
 * test, so its calls depend on their order.
 */
#include <random>

#include "server/account/Players.h"
#include "server/api/Api.h"
#include "server/content/Pages.h"
#include "server/missions/Catalog.h"
#include "server/prizes/Prizes.h"
#include "tests/server/Playing.h"

namespace Server {

namespace {

// A player who repeats each call until it is answered, as the game does, while the server comes and goes.
struct RestartTest : Playing, testing::WithParamInterface<int> {
  RestartTest() {
    Settings.Date = DateTime(2026, 12, 10);
    // The base has built its server already, so the date needs a new one to take effect.
    Restart();
  }

  // Only the data folder is left of the old server.
  void Restart(const std::function<void()>& meanwhile = [] {}) {
    // The server is rebuilt in the same place, and meanwhile runs when the old one is gone and the
    // new one isn't there yet.
    std::destroy_at(&Server);
    meanwhile();
    std::construct_at(&Server, Settings);
    ASSERT_TRUE(Server.Start());
    Player.Url = Server.Url();
  }

  // The server stops before, during or after the call. Whatever it has answered is lost.
  void Interrupt(const Wire::UriCode& call, const Json& fields) {
    // The call runs in its own thread so that the stop, 0 to 19,999 microseconds later, can fall
    // anywhere in it. The thread has to be joined before Restart, which changes the Url that the
    // player is using.
    std::jthread caller([&] { Player.Ask(call.Uri, fields); });
    std::this_thread::sleep_for(std::chrono::microseconds(Dice() % 20'000));
    Server.Stop();
    caller.join();
    Restart();
  }

  // Whatever the moment of the stop, one answer is lost after the server has acted.
  template <class Record>
  Record Insist(const Wire::UriCode& call, Json fields = Json::object()) {
    // The id is drawn once, before the first attempt, so all two to four attempts are the same
    // request to the server.
    fields["requestId"] = Guid::Random().ToString();
    if (Dice() % 2) Interrupt(call, fields);
    Player.Ask(call.Uri, fields);
    if (Dice() % 2) Interrupt(call, fields);
    return Player.Ask<Record>(call, fields);
  }

  Wire::XpComputeResultModel WinSudoku(int day) {
    auto ending = Ending(Solution(Fetch(day)));
    return Insist<Wire::PlayerSudokuCompleteDailyResult>(MirelApiEndpoint.Sudoku.Complete, ending).XpComputeResult;
  }

  Guid AwardPrize(const Prize& prize) {
    // The prize is written straight to the database between two servers, and the player then
    // learns its id by the ordinary call.
    Restart([&] {
      Content content(Settings.Assets / "server");
      Pages pages(content);
      Api(Settings.Folder / "server.db", content, pages).Run([&](const Call& call) {
        Prizes(Players(call.Database).WithToken(*Player.Token).value()).Award(prize);
      });
    });
    return Player.Ask<Wire::PrizesListModel>(MirelApiEndpoint.PrizesGet).PrizesList.at(0).Id;
  }

  // The seed fixes the sequence of draws for each parameter, though not how the threads meet.
  std::mt19937 Dice{unsigned(GetParam())};
};

// What the answer says of the month's mission, which counts every point.
int SeasonXp(const Wire::XpComputeResultModel& gain) {
  return gain.MissionsResult->empty() ? 0 : gain.MissionsResult->front().Mission.CurrentXp;
}

}

TEST_P(RestartTest, CountsEveryCoinAndPointOnce) {
  using namespace Wire;
  const auto& calls = Wire::MirelApiEndpoint;
  auto code = Insist<PromoCodeResultModel>(calls.PromoCodeRedeem, {{"code", "FIRSTLIGHT"}});
  EXPECT_EQ(code.ResultCode, PromoCodeResultCode::Ok);
  EXPECT_EQ(Insist<WalletModel>(calls.PlayerReceiveFreeCoins, {{"coins", "50"}}).ValorConsolidado, 350);

  int xp = 0;
  for (int day : {8, 9, 10}) xp += WinSudoku(day).XpGained;
  // Read before any coins for levels are collected, so the sum at the end adds those for all
  // levels.
  int coins = Coins();

  Json sudoku{{"id", Mission{.Name = "sudoku"}.Id().ToString()}};
  EXPECT_EQ(SeasonXp(Insist<FixedMissionClaimResultModel>(calls.ClaimAchievement, sudoku).XpComputeResult), xp + 20);
  auto doubled = Insist<GiveMeXpResultModel>(calls.PlayerGiveMeXp, {{"xp", "20"}});
  EXPECT_EQ(SeasonXp(doubled), xp + 40);
  EXPECT_FALSE(doubled.UpdatedFixedMissions.empty());

  Player.Ask(calls.PuzzleShare.Uri);
  auto all = Insist<FixedMissionClaimAllResultModel>(calls.ClaimAllAchievement);
  EXPECT_EQ(all.Badges.size(), 1);
  EXPECT_EQ(SeasonXp(all.XpComputeResult), xp + 60);

  auto prizeId = AwardPrize({.Type = PrizeType::Meta, .Coins = 7, .Xp = 3});
  auto prize = Insist<ClaimPrizeResult>(calls.PrizesClaim, {{"prizeId", prizeId.ToString()}, {"doubled", true}});
  // The three steps above gave 20 points each, and the prize gives its 3 doubled: 60 + 6 = 66.
  EXPECT_EQ(SeasonXp(prize.XpComputeResult), xp + 66);
  for (const auto& grant : prize.PlayerCarteira.ValoresAReceber)
    Insist<WalletModel>(calls.PlayerCollectCoins, {{"recebivel", grant.Id.ToString()}, {"isDoubleCoins", false}});

  auto login = Login();
  // Each level after the first brings 50 coins, so a player at level 3 has had 100.
  int forLevels = 50 * (login.PlayerLevel.Level - 1);
  EXPECT_EQ(login.PlayerLevel.TotalXp, xp + 66);
  EXPECT_EQ(login.PlayerCarteira.ValorConsolidado, coins + 20 + 20 + 2 * 7 + forLevels);
  EXPECT_TRUE(login.PlayerCarteira.ValoresAReceber.empty());
}

INSTANTIATE_TEST_SUITE_P(Seeds, RestartTest, testing::Values(1, 2));

}
