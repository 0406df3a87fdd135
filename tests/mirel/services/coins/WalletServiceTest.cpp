/*
 * Tests spending and receiving coins, first through the wallet service and a test server, then on
 * the plain wallet it manages. The balance changes when a spend is confirmed, so the tests compare
 * it with the one fetched at the start.
 */
#include "mirel/services/coins/WalletService.h"

#include "tests/mirel/Online.h"
#include "tests/mirel/Reported.h"

namespace Mirel::Coins {

struct WalletTest : Online {
  WalletTest() {
    Register();
    EXPECT_TRUE(World.Wait(Wallet.RequestWallet()).Ok());
    Start = Wallet.Coins();
  }

  Reported Events{World};
  WalletService& Wallet = World.Add<WalletService>();
  int Start = 0;
};

TEST_F(WalletTest, ASpendWhoseAnswerIsLostIsChargedOnce) {
  // The answer is lost, so the balance stays. The same spend made again must settle the first one:
  // 100 coins go, not 200.
  Server.Faults.Add(Server::Cut);
  EXPECT_EQ(World.Wait(Wallet.SpendCoins(100)).Data, SpendableCode::SpendFail);
  EXPECT_EQ(Wallet.Coins(), Start);

  Server.Faults.Mend();
  EXPECT_EQ(World.Wait(Wallet.SpendCoins(100)).Data, SpendableCode::SpendOk);
  EXPECT_EQ(Wallet.Coins(), Start - 100);

  // After a confirmed spend, the same amount is a new purchase and is charged again.
  EXPECT_TRUE(World.Wait(Wallet.SpendCoins(100)).Ok());
  EXPECT_EQ(Wallet.Coins(), Start - 200);
}

TEST_F(WalletTest, TheLastCoinCanBeSpentAndNoMore) {
  auto tooMuch = Wallet.SpendCoins(Start + 1);
  // The refusal is there at once, without a request. It is a valid answer with the code CantSpend,
  // not a failure.
  ASSERT_TRUE(tooMuch.Done());
  EXPECT_TRUE(World.Wait(tooMuch).Ok());
  EXPECT_EQ(World.Wait(tooMuch).Data, SpendableCode::CantSpend);

  EXPECT_EQ(World.Wait(Wallet.SpendCoins(Start)).Data, SpendableCode::SpendOk);
  EXPECT_EQ(Wallet.Coins(), 0);
}

TEST_F(WalletTest, GrantsOfAnUnknownSourceAreNotOffered) {
  using enum ReceivableSourceId;
  auto grant = [](int value, ReceivableSourceId source) { return Receivable{.Valor = value, .IndiceOrigem = source}; };
  Wallet.SetWallet({0, {grant(1, ReceivableSourceId(11)), grant(2, LevelUp)}});
  // The level-up grant has its own getter and doesn't count here, and source 11 is unknown.
  EXPECT_FALSE(Wallet.HasReceivables());
  EXPECT_EQ(Wallet.GetLevelUpReceivable()->Valor, 2);

  Wallet.SetWallet({0, {grant(1, OldPlayerLevelUp), grant(2, Mission), grant(3, PiggyBank), grant(4, Unknown)}});
  // Both ends of the list are skipped, OldPlayerLevelUp and Unknown, which leaves 2 as the first
  // and 3 as the last.
  EXPECT_EQ(Wallet.FirstNonLevelUpReceivable()->Valor, 2);
  EXPECT_EQ(Wallet.LastNonLevelUpReceivable()->Valor, 3);
}

TEST(ManagedWallet, HoldsEachGrantOnceAndNoDebts) {
  Receivable one{.Id = Guid::Random(), .Valor = 1}, two{.Id = Guid::Random(), .Valor = 2};
  ManagedWallet wallet;
  wallet.AddReceivables(std::vector{one, two, one});
  EXPECT_EQ(wallet.Receivables().size(), 2);
  wallet.RemoveReceivable(one.Id);
  EXPECT_EQ(wallet.Receivables().at(0).Valor, 2);

  // A negative balance is raised to 0.
  wallet.UpdateCoins(-5);
  EXPECT_EQ(wallet.Coins(), 0);
}

}
