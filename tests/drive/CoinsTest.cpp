/*
 * Spends coins, shows ads and opens cost, reward and prize dialogs above the home screen, then
 * checks how each of them ends. Callbacks append words to the shared Heard, script steps work the
 * dialogs, and Listen takes the words out for comparison. Settings of the server are changed first
 * and followed by a restart before a test relies on them.
 */
#include "drive/Play.h"
#include "mirel/services/ads/AdService.h"
#include "mirel/services/ads/FreeCoinsService.h"
#include "mirel/services/ads/GlobalPlayerAds.h"
#include "mirel/services/coins/CoinsSinkService.h"
#include "mirel/services/prizes/PrizeService.h"
#include "mirel/widgets/ads/BaseBannerController.h"
#include "mirel/widgets/coins/CostDialogs.h"
#include "mirel/widgets/dialogs/LegacyModalScene.h"
#include "mirel/widgets/rewards/CoinUpdateModalController.h"
#include "mirel/widgets/rewards/PrizeClaimModalController.h"
#include "mirel/widgets/routes/TabSceneData.h"
#include "mirel/widgets/scene/MirelBaseScene.h"
#include "pelto/database/Database.h"
#include "server/PuzzleServer.h"
#include "tests/LoggedExceptions.h"
#include "tests/mirel/PlainPuzzle.h"

namespace Drive {

using Coins::CoinsSinkType;

// Paying and being paid, above the home screen of a new player with 300 coins.
struct CoinsTest : testing::Test {
  CoinsTest() { Do({"home"}); }

  void Do(std::initializer_list<const char*> steps) {
    for (auto* step : steps) ASSERT_TRUE(Game.Do(step)) << step << "\n" << Finder::Tree();
  }
  IGenericSceneManager& Screen() {
    return *Game.Program().Running.Tree.Root().FindBelow<MirelBaseScene<TabSceneData>>();
  }
  Ads::AdService& AdService() { return Game.Service<Ads::AdService>(); }

  Action Say(std::string what) {
    return [this, what] { Heard += what; };
  }
  std::string Listen() {
    // WaitFor ends with the first word. The half second after it leaves time for a callback that
    // wrongly comes again, which would give "skippedskipped". Taking the text out leaves Heard
    // empty for the next purchase.
    EXPECT_TRUE(Game.WaitFor([this] { return !Heard.empty(); }));
    Game.Seconds(0.5);
    return std::exchange(Heard, {});
  }
  void Buy(CoinsSinkType sink, bool waitForAd = false) {
    // The ad is asked about first, then the coins; with both false the purchase was "free".
    auto paid = [this](bool ad, bool coins) { Heard += ad ? "ad" : coins ? "coins" : "free"; };
    Coins::SpendCoins(Screen(), {.SinkType = sink, .WaitForAd = waitForAd, .OnSpend = paid, .OnSkip = Say("skipped")});
  }

  Play Game{Arguments({"drive", "--size", "270x480"})};
  std::string Heard;
};

TEST_F(CoinsTest, WhatCoinsDontPayForAnAdDoes) {
  Buy(CoinsSinkType::SudokuHint);
  EXPECT_EQ(Listen(), "coins");

  Buy(CoinsSinkType::SudokuMoreMistakes);
  Do({"see AdPanel"});
  EXPECT_EQ(Listen(), "ad");

  for (auto* leave : {"tap CloseAd", "back"}) {
    Buy(CoinsSinkType::SudokuMoreMistakes);
    Do({"see AdPanel", leave});
    EXPECT_EQ(Listen(), "skipped");
  }

  Buy(CoinsSinkType::RecoverChama);
  Do({"see Not enough coins", "gone WatchAd", "tap NoCoinsModal/Close"});
  EXPECT_EQ(Listen(), "skipped");
  // Of the 300 coins only the first purchase took any, the 100 for the hint. The one paid by an ad
  // and the three skipped ones left the balance alone.
  Do({"expect coins = 200"});
}

TEST_F(CoinsTest, ABrokenAdNeverTrapsThePlayer) {
  Do({"device ad-load refuse"});
  Buy(CoinsSinkType::SudokuMoreMistakes, /*waitForAd=*/true);
  // With waitForAd the refused ad isn't given up at once: after four seconds there must still be
  // no answer, and only later does the purchase go through for free.
  Game.Seconds(4);
  EXPECT_EQ(Heard, "");
  EXPECT_EQ(Listen(), "free");

  Do({"device ad-load ok", "device ad-show silent"});
  Buy(CoinsSinkType::SudokuMoreMistakes);
  // The ad was started but stays silent, so this tap is what gets the player out, without the
  // purchase.
  Do({"tap AdContainer"});
  EXPECT_EQ(Listen(), "skipped");
  Do({"wait Tab"});
}

TEST_F(CoinsTest, CostDialogsAnswerWhenTheyAreGone) {
  auto puzzle = std::make_shared<PlainPuzzle>(PuzzleType::Sudoku, PuzzlePlayMode::DailyRegular);
  auto sink = Game.Service<Coins::CoinsSinkService>().GetCoinsSink(CoinsSinkType::SudokuMoreMistakes);
  auto answer = [this](Coins::CostConfirmationResult result) { Heard += std::to_string(int(result)); };

  // At 400 the hint costs more than the player's 300 coins, so its button is Unaffordable. Tapping
  // that must not answer, or Listen would hear more than the single "2" of the watched ad.
  Screen().LegacyPushOverlay(Dialogs::PowerUpConfirmationModal({CoinsSinkType::SudokuHint, 400}, puzzle, answer));
  Do({"tap Unaffordable", "tap WatchAd"});
  EXPECT_EQ(Listen(), "2");

  Screen().LegacyPushOverlay(Dialogs::PowerUpConfirmationModal({CoinsSinkType::SudokuHint, 100}, puzzle, answer));
  Do({"see PowerupConfirmModal", "back"});
  EXPECT_EQ(Listen(), "0");

  Screen().LegacyPushOverlay(Dialogs::MoreMistakesV2({puzzle, sink, 3, TimeSpan::FromSeconds(3)}, answer));
  // At 30 frames a second these 15 are half a second, too early for GiveUp. The 75 below complete
  // the 3 seconds given to the dialog.
  Do({"see MoreMistakesModalV2", "frames 15"});
  EXPECT_FALSE(Finder::Reachable("GiveUp"));
  Do({"frames 75", "tap GiveUp"});
  EXPECT_EQ(Listen(), "0");
}

TEST_F(CoinsTest, AGrantIsMultipliedByAnAdAndSurvivesALostAnswer) {
  // The factor is 1.5 although the button is called Double: 25 * 1.5 = 37.5, of which 37 coins are
  // shown.
  Wire::ReceivableModel grant{Guid::Random(), 25, 1.5, Wire::ReceivableSourceId::Mission};
  auto rewarded = AdService().GetDefaultPlacementService(Ads::DefaultRwdType::CoinFixedMission);
  Screen().LegacyPushOverlay(Dialogs::CoinUpdate({rewarded, grant, Say("closed"), Say("flown ")}));
  // The first ad is closed early and leaves the grant at 25. The second is watched, but the answer
  // to the collecting call is cut off, so the larger amount appears only after Try again.
  Do({"tap Double", "tap CloseAd", "see 25 coins", "server cut player/collectcoins", "tap Double", "see Try again"});
  Do({"server on", "tap Try again", "see 37 coins", "gone Double", "tap Collect", "wait Tab"});
  EXPECT_EQ(Listen(), "flown closed");
}

TEST_F(CoinsTest, APrizeThatIsGoneClosesItsDialog) {
  Wire::PrizeModel prize{Guid::Random(), Wire::PrizeType::Meta, {{Wire::PrizeItemType::Coins, 40}}, {}, true};
  auto& prizes = Game.Service<Coins::PrizeService>();
  auto rewarded = AdService().GetDefaultPlacementService(Ads::DefaultRwdType::CoinDaily);
  auto open = [&] { Screen().LegacyPushOverlay(Dialogs::PrizeClaim({prize, rewarded, {}, Say("closed")})); };

  prizes.SetPrizes({{prize}});
  open();
  // Double turns the 40 coins into 80. Leaving by the back key afterwards still has to use the
  // prize up, as HasPrizes shows below.
  Do({"tap Double", "see CoinAmount/80", "back"});
  EXPECT_EQ(Listen(), "closed");
  EXPECT_FALSE(prizes.HasPrizes());

  // The service no longer holds this prize, yet Collect must close the dialog and call back once.
  open();
  Do({"tap Collect"});
  EXPECT_EQ(Listen(), "closed");
}

TEST_F(CoinsTest, AdsKeepTheirPace) {
  Game.Server().Configure("Ads.Interstitial.Enabled", "true");
  Game.Server().Configure("Ads.Interstitial.InterPostPuzzle.Enabled", "true");
  Game.Server().Configure("Ads.Rewarded.RewardedFreeCoinsPlacement.DailyLimit", "2");
  Do({"restart", "home"});
  auto interstitial = [&] { return AdService().GetPostPuzzlePlacementService(Ads::AdGameType::Sudoku); };
  ASSERT_TRUE(interstitial()->TryShow(Say("ended")));
  EXPECT_EQ(Listen(), "ended");
  // Refused because the last one has only just ended; five minutes later the same call succeeds.
  EXPECT_FALSE(interstitial()->TryShow({}));
  Do({"date +5m"});
  ASSERT_TRUE(interstitial()->TryShow({}));
  Do({"tap CloseAd"});

  auto freeCoins = AdService().GetRewardedShopFreeCoinsService();
  freeCoins->ShowWithoutAd();
  // Two rules hold back the free coins. After a claim the next has to wait, which 30 minutes
  // satisfy, and the second claim reaches the DailyLimit of 2 set above, which lasts until the
  // date has moved on.
  EXPECT_FALSE(freeCoins->CanOfferCoins());
  Do({"date +30m"});
  EXPECT_TRUE(freeCoins->CanOfferCoins());
  freeCoins->ShowWithoutAd();
  EXPECT_TRUE(freeCoins->ClaimLimitReached());
  Do({"date +365d"});
  EXPECT_TRUE(freeCoins->CanOfferCoins());
}

TEST_F(CoinsTest, ClaimsOutOfReachCloseOnlyTheCoinsPage) {
  AllowException("Is a directory");
  Do({"restart", "home"});  // by now the claims are on the disk
  // This Database on another folder serves only to turn the store's name into its file name, which
  // is then looked for below the real data folder.
  auto name = Database(Game.Program().Options.Data / "other").CollectionName(Ads::GlobalPlayerAds::StoreName);
  std::filesystem::path store;
  for (auto& file : std::filesystem::recursive_directory_iterator(Game.Program().Options.Data))
    if (file.path().filename() == name) store = file;
  ASSERT_FALSE(store.empty());
  std::filesystem::remove(store);
  // A directory under the file's name makes opening the store fail, while the rest of the data
  // stays as it was.
  std::filesystem::create_directory(store);

  Do({"allow \"Is a directory\"", "restart", "home", "tap Wallet", "see Try again", "gone FreeCoinsCard"});
  Do({"back", "gone ShopPage", "tap Wallet", "see Try again"});
  // An empty directory can be deleted like a file. With the name free again, Try again can succeed
  // without another restart.
  std::filesystem::remove(store);
  Do({"tap Try again", "see 50 free coins", "told analytics shop_try_again_click"});
}

TEST_F(CoinsTest, ABannerTakesItsRoomOnceAndGivesItBack) {
  for (auto* flag : {"Ads.Banner.Enabled", "Ads.Banner.BannerPuzzle.Enabled", "Ads.Banner.BannerSocial.Enabled"})
    Game.Server().Configure(flag, "true");
  Do({"restart", "home"});
  auto& content = Game.Program().Running.Tree.Root().AddChild("Content");
  auto& banner = content.Add<Ads::TabSceneBannerController>();
  banner.ScreenContent = content;
  banner.Init(AdService());

  // Showing, hiding and showing again must take the 84 units of room a single time; taking them
  // twice would give -168.
  banner.ShowNewBanner(Ads::MirelBannerType::Social);
  banner.SoftHideBanner();
  banner.Show();
  Do({"see AdBanner/Strip"});
  EXPECT_FLOAT_EQ(content.Place.OffsetMax().Y, -84);

  // Shop isn't among the banner flags turned on above, so the strip goes and the content gets its
  // full height back.
  banner.ShowNewBanner(Ads::MirelBannerType::Shop);
  Do({"gone AdBanner/Strip"});
  EXPECT_FLOAT_EQ(content.Place.OffsetMax().Y, 0);
}

}
