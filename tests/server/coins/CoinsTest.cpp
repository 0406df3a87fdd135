/*
 * Checks that a player's coins change once for each request, however often a call is repeated.
 * Each test sends calls as the fixture's player and compares the wallet with a sum that starts
 * from 300 coins.
 */
#include "tests/server/Playing.h"

namespace Server {

struct Coins : Playing {
  // Inside this struct the plain name Coins means the struct, so the inherited method needs its
  // qualifier.
  int Balance() { return Playing::Coins(); }
  bool Succeeds(const Wire::UriCode& call, const Json& fields) { return Player.Ask(call.Uri, fields)["Ok"] == true; }
};

TEST_F(Coins, AreSpentOnceForEachRequest) {
  auto first = Guid::Random().ToString(), second = Guid::Random().ToString();
  struct {
    const char* coins;
    std::string request;
    bool ok;
    int left;
  } cases[] = {
      {"100", first, true, 200},  {"100", first, true, 200}, {"201", second, false, 200},
      {"-5", second, false, 200}, {"200", second, true, 0},  {"200", second, true, 0},
  };
  // The balance carries over from row to row. A refused request doesn't use up its id: second
  // fails with 201 and -5 and still pays 200 later.
  for (const auto& [coins, request, ok, left] : cases) {
    EXPECT_EQ(Succeeds(MirelApiEndpoint.PlayerSpendCoins, {{"coins", coins}, {"requestId", request}}), ok) << coins;
    EXPECT_EQ(Balance(), left) << coins;
  }
}

TEST_F(Coins, ForALevelAreCollectedOnce) {
  Win(Today, Hard);
  auto receivable = Win(Today).Carteira.ValoresAReceber.at(0);
  for (int attempt = 0; attempt < 2; ++attempt) {
    auto wallet = Player.Ask<Wire::WalletModel>(MirelApiEndpoint.PlayerCollectCoins,
                                                {{"recebivel", receivable.Id.ToString()}, {"isDoubleCoins", "True"}});
    // 300 + 2 * 50, also on the second attempt.
    EXPECT_EQ(wallet.ValorConsolidado, 400);
    EXPECT_TRUE(wallet.ValoresAReceber.empty());
  }
}

TEST_F(Coins, ForFreeAreHeldToTheOffer) {
  ASSERT_TRUE(Server.Configure("Ads.Rewarded.RewardedFreeCoinsPlacement.DailyLimit", "1"));
  Json greedy{{"coins", "9999"}, {"requestId", Guid::Random().ToString()}};
  for (int attempt = 0; attempt < 2; ++attempt) EXPECT_TRUE(Succeeds(MirelApiEndpoint.PlayerReceiveFreeCoins, greedy));
  EXPECT_FALSE(Succeeds(MirelApiEndpoint.PlayerReceiveFreeCoins, {{"coins", "50"}}));
  // 300 + 50: the offer sets the amount, not the 9999 asked for.
  EXPECT_EQ(Balance(), 350);
}

}
