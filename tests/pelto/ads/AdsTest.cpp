#include "pelto/ads/AdAnalyticsService.h"
#include "pelto/ads/AdvertisementManager.h"
#include "pelto/ads/BaseAdService.h"
#include "pelto/analytics/AnalyticsService.h"
#include "platform/device/AdMediation.h"
#include "platform/device/StandIn.h"
#include "tests/pelto/service/ServiceWorld.h"

namespace Pelto {

namespace {

using Texts = std::vector<std::string>;

// Opens up the managers and the starting step, which the tests use directly.
struct OpenAdService : BaseAdService {
  using BaseAdService::BaseAdService, BaseAdService::managers_, BaseAdService::PrepareAndStart;
};

struct EventList : IAnalyticsSink {
  void TrackEvent(const AnalyticsEvent& event) override { Events.push_back(event); }
  void TakeDown() override {}
  std::vector<AnalyticsEvent> Events;
};

AdTypeConfig TypeWithUnit(std::string unit) {
  // The three seconds are how long a load may stay unanswered before it times out.
  return {.Enabled = true, .DefaultAdUnitConfig = {std::move(unit), TimeSpan::FromSeconds(3)}};
}

}

struct AdsTest : testing::Test {
  AdsTest() {
    World.Add<AnalyticsService>(AnalyticsService::Sinks{Sink}).Enable();
    // Keeps the units in the order in which the network answered, whether with an ad or a failure.
    Network.Events.Subscribe([this](const AdEvent& event) {
      if (event.What == AdEvent::Kind::Loaded || event.What == AdEvent::Kind::LoadFailed)
        Answered.push_back(event.Unit);
    });
  }
  // The planned outcomes and the network are shared by the whole process, so without this they
  // would leak into the next test.
  ~AdsTest() override { StandIn::ResetAll(); }

  // Reads Config as it stands, so changes to it must come first. Some tests call it again after
  // Shutdown, to see what the service remembers between starts.
  void Start() {
    Ads = &World.Add<OpenAdService>();
    Ads->managers_.OnAdShown = [this](const AdInfo& ad) { Revenues.push_back(ad.Revenue); };
    Ads->PrepareAndStart(Config).Detach();
    Pass(0.2);
  }
  void Pass(double seconds) {
    for (int frame = 0; frame < seconds * 20; ++frame) World.Running.Frame(0.05f);
  }
  static void Plan(std::string_view standIn, Outcome outcome) { StandIn::Named(standIn)->Planned = outcome; }

  // The names of the events since the last call that begin so, without that beginning.
  Texts Reported(const std::string& prefix) {
    Texts names;
    // The whole list is emptied, including events without the prefix, so a second call cannot find
    // what the first one passed over.
    for (auto& event : std::exchange(Sink->Events, {}))
      if (event.Name.starts_with(prefix)) names.push_back(event.Name.substr(prefix.size()));
    return names;
  }
  // Each call makes a new service on the same managers, so the loaded ads are shared between them.
  auto Rewarded(RewardedSwitch rules = {}) {
    return std::make_shared<SwitchRewardedService>(Placement{.Name = "p", .Enabled = true}, Ads->managers_, rules);
  }

  ServiceWorld World;
  AdMediation& Network = AdMediation::Current();
  std::shared_ptr<EventList> Sink = std::make_shared<EventList>();
  AdServiceConfig Config{.PlayerId = Guid::One, .RewardedConfig = TypeWithUnit("rewarded")};
  OpenAdService* Ads = nullptr;
  Texts Answered;
  std::vector<double> Revenues;
};

// An ad that is refused was shown but closed early: it brings revenue and no reward. An ad that
// fails to show brings no revenue, yet the player still gets the reward.
TEST_F(AdsTest, OnlyAnAdThatIsClosedEarlyEarnsNothing) {
  struct {
    Outcome Show;
    bool Earned;
    std::size_t Impressions;
    Texts Events;
  } cases[] = {
      {Outcome::Ok, true, 1, {"ofr_clicked", "show_count", "show", "rewarded", "close_video"}},
      {Outcome::Refuse, false, 1, {"ofr_clicked", "show_count", "show", "close_video"}},
      {Outcome::Fail, true, 0, {"ofr_clicked", "show_count", "show", "close_video"}},
  };
  Start();
  for (auto& [show, earned, impressions, events] : cases) {
    Plan("ad-show", show);
    std::vector<bool> heard;
    ASSERT_TRUE(Rewarded()->Show([&](bool result) { heard.push_back(result); }));
    // The result never comes from within Show itself, only in a later frame, and then exactly
    // once.
    EXPECT_TRUE(heard.empty());
    Pass(0.5);
    EXPECT_EQ(heard, std::vector{earned});
    EXPECT_EQ(std::exchange(Revenues, {}).size(), impressions);
    EXPECT_EQ(Reported("plcmt_rwd_p_"), events);
  }
}

TEST_F(AdsTest, PlacementsMayAlsoReportWhatOursNeverDo) {
  using enum PlacementEvent;
  Start();
  for (auto what : {VideoAfterLoading, RewardedVideoless, ShowCountRefresh, ShowRefresh})
    Ads->managers_.Analytics->TrackPlacement(what, "p", AdType::Rwd);
  EXPECT_EQ(Reported("plcmt_rwd_p_"), (Texts{"show_aftr_ldng", "rewarded_vdlss", "show_count_rfsh", "show_rfsh"}));
}

TEST_F(AdsTest, AnAdTellsWhatIsKnownOfIt) {
  Plan("ad-load", Outcome::Refuse);
  Start();
  // The refused load still leaves an ad object behind, and its info holds the reason.
  auto& info = Ads->managers_.Rewarded->GetAdWithHighestCpm()->AdInfo;
  EXPECT_TRUE(info.ErrorInfo.ToString().starts_with("ErrorInfo: {Code: 204 NoFill, Message: ")) << info.ToString();
  EXPECT_EQ(WaterfallInfo().ToString(), "WaterfallInfo: {Name: , TestName: , LatencyMillis: -1ms}");
  EXPECT_TRUE(info.ToString().contains(R"("Code":204)")) << info.ToString();
}

TEST_F(AdsTest, ATypeThatWasNeverStartedHasNoAd) {
  Config.RewardedConfig.Enabled = false;
  Start();
  EXPECT_FALSE(Rewarded()->CanShowOffer());
  // Show returns false and must not call back as well, even with the alternatives allowed.
  EXPECT_FALSE(Rewarded({true, true})->Show([](bool) { FAIL(); }));
  // With its only type switched off, the service does not start the network at all.
  EXPECT_FALSE(Network.IsInitialized());
}

TEST_F(AdsTest, FailedLoadsAreRepeatedLessAndLessOften) {
  Plan("ad-load", Outcome::Fail);
  Start();
  Pass(20);
  EXPECT_EQ(Answered.size(), 5);  // after 0, 1, 3, 7 and 15 seconds
  EXPECT_FALSE(Rewarded()->CanShowOffer());

  Plan("ad-load", Outcome::Ok);
  // The waits double, 1, 2, 4, 8 and then 16 s, so the next try comes 31 s after the start. By now
  // about 35 s have passed.
  Pass(15);
  EXPECT_TRUE(Rewarded()->CanShowOffer());
}

TEST_F(AdsTest, ASilentLoadTimesOutOnce) {
  Plan("ad-load", Outcome::Silent);
  Start();
  std::vector<bool> results;
  Ads->managers_.Rewarded->RequestCompleted.Subscribe([&](bool loaded) { results.push_back(loaded); });
  // Changes only later loads; the first has already begun and stays silent.
  Plan("ad-load", Outcome::Ok);
  Pass(3.2);
  EXPECT_TRUE(Ads->managers_.Rewarded->GetAdWithHighestCpm()->TimedOut);
  Pass(10);
  // One failure for the timeout and one success for the repeated load. A second false would mean
  // that the timeout was reported twice.
  EXPECT_EQ(results, (std::vector{false, true}));
}

TEST_F(AdsTest, TheLadderStepsDownFromAboveThePlayersCpm) {
  auto& rewarded = Config.RewardedConfig;
  rewarded.CascataType = CascataType::V2;
  rewarded.FallbackAdUnitConfig = {"fallback"};
  // Given out of order on purpose, since the ladder has to sort the floors itself.
  for (auto [id, floor] : {std::pair{"five", 5.0}, {"half", 0.5}, {"two", 2.0}, {"one", 1.0}})
    rewarded.BidFloors.push_back({id, TimeSpan::FromSeconds(3), floor});
  // Revenue is per impression and CPM per thousand, so these are 1.7, 3 and 4.
  Network.RevenueOfUnit = {{"rewarded", 0.0017}, {"fallback", 0.003}, {"two", 0.004}};
  Start();
  // On the first start no CPM is known, so only the default unit is asked.
  EXPECT_EQ(std::exchange(Answered, {}), Texts{"rewarded"});

  Rewarded()->Show({});
  Plan("ad-load", Outcome::Refuse);
  Pass(0.5);
  // With a CPM of 1.7 the ladder starts at 2, the lowest floor above it, and steps down to 1 and
  // 0.5 as each is refused. The floor of 5 is never tried.
  EXPECT_EQ(std::exchange(Answered, {}), (Texts{"fallback", "two", "one", "half"}));

  // The next start knows the player's CPM, and shows the ad that pays most.
  Ads->Shutdown();
  Plan("ad-load", Outcome::Ok);
  Start();
  // Unit two loads at once this time, so the lower steps are not needed.
  EXPECT_EQ(Answered, (Texts{"fallback", "two"}));
  // Two pays a CPM of 4 against the fallback's 3.
  EXPECT_EQ(Ads->managers_.Rewarded->GetAdWithHighestCpm()->AdUnit.Value, "two");
}

TEST_F(AdsTest, AnInterstitialStandsInWhereItPaysMore) {
  Config.InterstitialConfig = TypeWithUnit("inter");
  // Only an interstitial that pays more than the rewarded ad's 0.5 replaces it; at the same price
  // the rewarded ad is shown.
  for (auto [interstitial, shown] : {std::pair{0.75, 0.75}, {0.5, 0.5}, {0.25, 0.5}}) {
    Network.RevenueOfUnit = {{"rewarded", 0.5}, {"inter", interstitial}};
    Start();
    Ads->managers_.Interstitial->Show("p", [](AdResult) {});  // uses up the ad of the case before
    Pass(0.5);

    bool earned = false;
    // Throws away the events so far, among them those of the interstitial just shown.
    Reported("");
    Rewarded({.ShowAlternativeIfCpmIsLow = true})->Show([&](bool result) { earned = result; });
    Pass(0.5);
    // The reward is earned whichever kind of ad was shown.
    EXPECT_TRUE(earned);
    EXPECT_EQ(Revenues.back(), shown);
    EXPECT_EQ(Reported("plcmt_inter_p_").empty(), interstitial <= 0.5);
    Ads->Shutdown();
  }
}

TEST_F(AdsTest, ANewTierIsReportedAtTheNextStart) {
  Config.RewardedConfig.WaterfallEnabled = true;
  Config.RewardedConfig.CpmThresholdForTier = {10, 1, 5};
  Network.RevenueOfUnit = {{"rewarded", 0.0073}};
  Start();
  // Nothing is known of the player yet, so the first start reports 0.
  EXPECT_EQ(Network.Segments[2], std::vector{0});

  Ads->Shutdown();
  Start();
  // The loaded ad's 0.0073 is a CPM of 7.3, between the thresholds 5 and 10, which gives tier 3.
  // No ad had to be shown for that.
  EXPECT_EQ(Network.Segments[2], std::vector{3});
  EXPECT_EQ(Reported("wf_rwd_tier_"), Texts{"updated"});
}

TEST_F(AdsTest, ABannerIsRefreshedWhileItIsShown) {
  Config.BannerConfig = {.Enabled = true, .DefaultAdUnitConfig = {"banner"}};
  Start();
  int refreshes = 0;
  std::vector<bool> changes;
  Network.BannerChanged.Subscribe([&](bool shown) { changes.push_back(shown); });
  Placement placement{.Name = "p", .Enabled = true, .OnMediationShowCallback = [&](AdResult) { ++refreshes; }};
  BannerService banner(placement, Ads->managers_);

  ASSERT_TRUE(banner.Show());
  Pass(AdMediation::BannerRefreshSeconds + 1);
  banner.Hide();
  Pass(AdMediation::BannerRefreshSeconds + 1);
  EXPECT_EQ(refreshes, 1);
  // Heard once for the first show, once for the refresh and once for hiding. The second wait adds
  // nothing, so a hidden banner is no longer refreshed.
  EXPECT_EQ(changes, (std::vector{true, true, false}));
}

}
