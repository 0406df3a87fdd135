/*
 * Checks what reaches crash reports, usage reports, attribution and push listeners, including what
 * was handed over before the services had started. The fixture ties the crash and usage collectors
 * to one FirebaseManager. A test typically sends things early, calls Start or InitAndStart, and
 * then reads what was recorded on the device side.
 */
#include "pelto/plugins/AppsFlyerManager.h"
#include "pelto/plugins/CrashlyticsManager.h"
#include "pelto/plugins/FireMessagingManager.h"
#include "pelto/plugins/FirebaseAnalyticsSink.h"
#include "pelto/plugins/FirebaseManager.h"
#include "platform/device/StandIn.h"
#include "tests/pelto/service/ServiceWorld.h"

namespace Pelto {

struct ReportsTest : testing::Test {
  // Recorded reports and planned failures outlive the fixture, so they are cleared for the next
  // test.
  ~ReportsTest() override { StandIn::ResetAll(); }
  void Start() {
    World.Wait(Firebase->Initialize());
    Firebase->SetUserId("ada");
  }

  ServiceWorld World;
  // Built before its followers, whose initialisers use it.
  std::shared_ptr<FirebaseManager> Firebase = std::make_shared<FirebaseManager>();
  std::shared_ptr<CrashlyticsManager> Crashes = CrashlyticsManager::Following(*Firebase);
  std::shared_ptr<FirebaseAnalyticsSink> Usage = FirebaseAnalyticsSink::Following(*Firebase);
  std::shared_ptr<AppsFlyerManager> Links = std::make_shared<AppsFlyerManager>("https://mirel.example/get");
};

TEST_F(ReportsTest, EarlyEventsArriveWithoutWhatIsOverTheLimits) {
  AnalyticsEvent event("won",
                       {{std::string(41, 'n'), 1}, {"long", std::string(101, 't')}, {"fits", std::string(100, 't')}});
  // The 41-character name and the 101-character text are dropped, while 100 characters still fit.
  // Of the 25 places, fits takes one and the numbers 0 to 23 the rest.
  for (int number = 0; number < 30; ++number) event.AddParameter(std::to_string(number), number);
  Usage->TrackEvent(event);
  Start();

  auto& events = UsageReports::Current().Events;
  ASSERT_EQ(events.size(), 1u);
  ASSERT_EQ(events[0].Parameters.size(), 25u);
  EXPECT_EQ(events[0].Parameters.front().first, "fits");
  EXPECT_EQ(std::get<std::int64_t>(events[0].Parameters.back().second), 23);
}

TEST_F(ReportsTest, TheLogReachesTheCrashReports) {
  Logger logger;
  Crashes->ListenTo(logger);
  Log::Info("early");
  Start();
  // Cut to 1500 characters with the mark [...] included. The line counts twice, as an error and as
  // the second breadcrumb.
  Log::Error("{}", std::string(2000, 'x'));

  auto report = CrashReports::Current()->Read();
  EXPECT_EQ(report.UserId, "ada");
  ASSERT_EQ(report.Breadcrumbs.size(), 2u);
  EXPECT_TRUE(report.Breadcrumbs[0].contains("Z [ReportsTest."));
  ASSERT_EQ(report.Errors.size(), 1u);
  EXPECT_EQ(report.Errors[0].size(), 1500u);
  EXPECT_TRUE(report.Errors[0].ends_with("x[...]"));
}

TEST_F(ReportsTest, AfterAFailedStartOnlyKeysArrive) {
  // Has to be planned before Start, which would otherwise succeed.
  StandIn::Named("analytics-start")->Planned = Outcome::Fail;
  Crashes->E("early");
  Start();
  Usage->TrackEvent(AnalyticsEvent("won"));
  Crashes->SetCustomKey("Language", "en");

  EXPECT_TRUE(UsageReports::Current().Events.empty());
  EXPECT_TRUE(CrashReports::Current()->Read().Breadcrumbs.empty());
  EXPECT_EQ(CrashReports::Current()->Read().CustomKeys.size(), 1u);
  EXPECT_EQ(World.Wait(std::make_shared<FireMessagingManager>(Firebase)->GetToken()), "");
}

TEST_F(ReportsTest, AttributionTakesOnlyItsOwnEvents) {
  Links->TrackEvent(AnalyticsEvent("other").ToBi());
  AnalyticsEvent ad("ad", {{"ad_ntw", "house"}, {"currency", "USD"}, {"value", 0.25}});
  // Only this event is marked for attribution; it counts as an event and again as ad revenue.
  Links->TrackEvent(ad.ToAppsflyer().ToAppsFlyerAdRevenue());
  Links->InitAndStart("ada");

  auto& attribution = Attribution::Current();
  ASSERT_EQ(attribution.Events.size(), 1u);
  ASSERT_EQ(attribution.AdRevenues.size(), 1u);
  EXPECT_EQ(attribution.AdRevenues[0].Revenue, 0.25);
}

TEST_F(ReportsTest, AShortLinkAndALongOneBringTheirCodeEvenToALateListener) {
  auto link = World.Wait(Links->GenerateUserInviteLink("t1", "Hi", {{"code", "7K4Q92"}})).value();
  EXPECT_EQ(link, "https://mirel.example/7K4Q92");
  // Opened before the start, it yields the conversion; the link opened after the start yields the
  // opened call.
  Attribution::Current().Open(link);
  Links->InitAndStart("ada");
  // Broken percent signs stay as written; a name without a value is left out, and so is everything
  // after the hash.
  Attribution::Current().Open("https://mirel.example/get?code=%zz%&bare#x=1");
  World.Running.Frame(0);

  std::vector<std::string> told;
  Links->SetConversionDataListener({[&](auto& data) { told.push_back("conversion " + *data); },
                                    [&](auto& data) { told.push_back("opened " + *data); }});
  EXPECT_EQ(told, (std::vector<std::string>{R"(conversion {"code":"7K4Q92"})", R"(opened {"code":"%zz%"})"}));
}

TEST_F(ReportsTest, OnlyPushMessagesWithAResponseAreDelivered) {
  auto push = std::make_shared<FireMessagingManager>(Firebase);
  std::string heard;
  push->AddMessageReceivedListener(*push, [&](auto& message) { heard += message.Id + message.Data.Identificador; });
  Start();

  const std::string response = R"({"Identificador": "x", "Record": {}})";
  // The first alone is delivered: the second also has a data entry, the third holds an array
  // instead of an object, the fourth has no Response.
  PushMessage messages[] = {{"1", {{"Response", response}}},
                            {"2", {{"Response", response}, {"data", ""}}},
                            {"3", {{"Response", "[]"}}},
                            {"4", {{"k", "v"}}}};
  for (const auto& message : messages) PushMessaging::Current().OnMessageReceived.Emit(message);
  EXPECT_EQ(heard, "1x");
}

}
