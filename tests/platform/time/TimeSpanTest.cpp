/*
 * Checks how time spans are read, written, limited and divided into parts. Their range is that of
 * a signed 64-bit count of steps of 100 nanoseconds.
 */
#include "platform/time/TimeSpan.h"

namespace Platform {

TEST(TimeSpan, ReadsAndWrites) {
  // The word none stands for a refused text. The negative end reaches one step further than the
  // positive one, so the span ending in 808 is read only with its minus. A full 24 hours must be
  // written as a day.
  struct {
    const char* text;
    const char* written;
  } cases[] = {
      {"00:00:00.0125000", "00:00:00.0125000"},
      {"1.02:03:04", "1.02:03:04"},
      {"-00:00:30.5", "-00:00:30.5000000"},
      {"02:03", "02:03:00"},
      {"-10675199.02:48:05.4775808", "-10675199.02:48:05.4775808"},
      {"10675199.02:48:05.4775807", "10675199.02:48:05.4775807"},
      {"10675199.02:48:05.4775808", "none"},
      {"10675200.00:00:00", "none"},
      {"24:00:00", "none"},
      {"00:60:00", "none"},
      {"1.", "none"},
      {"", "none"},
      {"00:00:00 ", "none"},
  };
  for (auto [text, written] : cases) {
    auto time = TimeSpan::Parse(text);
    EXPECT_EQ(time ? time->ToString() : "none", written) << text;
  }
}

TEST(TimeSpan, StopsAtTheEndsOfItsRange) {
  // Checked while compiling, where a signed overflow is an error and can't pass unseen.
  constexpr TimeSpan hour(1, 0, 0);
  static_assert(TimeSpan::MinValue - hour == TimeSpan::MinValue);
  static_assert(TimeSpan::MaxValue + hour == TimeSpan::MaxValue);
  static_assert(-TimeSpan::MinValue == TimeSpan::MaxValue);
  static_assert(hour - TimeSpan::MinValue == TimeSpan::MaxValue);
  static_assert(TimeSpan::FromDays(1e30) == TimeSpan::MaxValue);
  static_assert(TimeSpan::MinValue * 2 == TimeSpan::MinValue);
}

TEST(TimeSpan, FallsIntoParts) {
  // One day, hour, minute and second and a half: 86400 + 3600 + 60 + 1.5. Each part carries the
  // sign.
  TimeSpan time = TimeSpan::FromSeconds(-90061.5);
  EXPECT_EQ(time.Days(), -1);
  EXPECT_EQ(time.Hours(), -1);
  EXPECT_EQ(time.Minutes(), -1);
  EXPECT_EQ(time.Seconds(), -1);
  EXPECT_EQ(TimeSpan::FromSeconds(0.1) * 3, TimeSpan(std::chrono::milliseconds(300)));
}

}
