/*
 * Checks telling phones from tablets, counting the days since a device was first seen, and opening
 * messages as mailto URLs.
 */
#include "pelto/device/DeviceInfo.h"
#include "pelto/device/DeviceRecord.h"
#include "pelto/device/EmailSender.h"

namespace Pelto {

TEST(DeviceInfo, KnowsPhonesFromTablets) {
  struct {
    Vec2 screen;
    float density;
    const char* kind;
  } cases[] = {
      {{1080, 2340}, 420, "phone"}, {{2560, 1600}, 320, "tablet"}, {{285, 600}, 100, "tablet"},
      {{1080, 2340}, 0, "phone"},   {{1600, 1200}, 0, "tablet"},
  };
  for (auto [screen, density, kind] : cases)
    EXPECT_EQ(DeviceInfo({}, screen, density).PhoneOrTablet, kind) << screen.X << " at " << density;
}

TEST(DeviceRecord, CountsTheDaysThatThePlayerStays) {
  Device device;
  EXPECT_EQ(device.CohortDay(), 0);
  // One second before today's midnight is already day 1: calendar days count, not spans of 24
  // hours.
  device.DateCreated = WallClock::UtcNow().Date() - TimeSpan::FromSeconds(1);
  EXPECT_EQ(device.CohortDay(), 1);

  DeviceAnalytics analytics{device.Id};
  struct {
    int day;
    // The order of the cases matters, as each call reports the marks passed since the day of the
    // previous call. A repeated 8 gives nothing, and after going back to 3, day 7 is reported
    // again.
    std::vector<int> reached;
  } cases[] = {{0, {}}, {8, {1, 7}}, {8, {}}, {200, {30, 180}}, {3, {}}, {7, {7}}};
  for (const auto& [day, reached] : cases) {
    device.DateCreated = WallClock::UtcNow().AddDays(-day);
    EXPECT_EQ(analytics.VerificaDiasParaEvento(device), reached) << day;
  }
}

TEST(EmailSender, OpensAMessage) {
  struct Opener final : IExternalUrlHandler {
    void OpenUrl(const std::string& url) override { Opened = url; }
    std::string Opened;
  } opener;
  auto mail = std::make_shared<EmailSender>();
  mail->SetExternalUrlHandler(&opener);
  // Send puts its arguments in as they are, so they come encoded. ShareLink encodes by itself, or
  // the "&" would end the body.
  mail->Send("A%20question", "Why%3F", "help@mirel.example");
  EXPECT_EQ(opener.Opened, "mailto:help@mirel.example?subject=A%20question&body=Why%3F");

  ShareNative(mail).ShareLink("Mirel", "3 days & counting");
  EXPECT_EQ(opener.Opened, "mailto:?subject=Mirel&body=3%20days%20%26%20counting");
}

}
