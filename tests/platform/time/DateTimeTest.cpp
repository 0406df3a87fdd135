/*
 * Checks how dates are read, written, moved between time zones and reckoned with. The tests built
 * on the fixture put the whole process into Berlin's time and restore the zone afterwards, so
 * their results don't depend on the machine; the tests at the end run in whatever zone it has.
 */
#include "platform/time/DateTime.h"

#include <ctime>

#include "platform/text/Culture.h"
#include "platform/time/DateTimeOffset.h"

namespace Platform {

// The device stands in Berlin: one hour ahead of UTC, two from the end of March to the end of October.
class InBerlin : public testing::Test {
protected:
  InBerlin() { MoveTo("Europe/Berlin"); }
  // Without an earlier TZ the variable is removed, not emptied, because an empty one means UTC
  // rather than the system's own zone.
  ~InBerlin() override { Before ? MoveTo(Before->c_str()) : (unsetenv("TZ"), tzset()); }

  static void MoveTo(const char* zone) {
    setenv("TZ", zone, 1);
    // Makes the C library take up the changed variable.
    tzset();
  }

  // Set before the constructor's body runs, so it still sees the old zone. It is a copy, since
  // setenv may overwrite what getenv points to.
  std::optional<std::string> Before = getenv("TZ") ? std::optional<std::string>(getenv("TZ")) : std::nullopt;
};

using DateTimeText = InBerlin;

TEST_F(DateTimeText, KeepsItsKind) {
  // A text with an offset is turned into the device's time: 13:45:30 at -03:00 is 16:45:30 UTC and
  // so 18:45:30 in Berlin. The date in year 1 would fall before the first possible one and stops
  // there, with the 53 minutes that Berlin's local time had before zones. Digits after the seventh
  // are dropped.
  struct {
    const char* text;
    const char* written;
    DateTimeKind kind;
  } cases[] = {
      {"2024-05-01T13:45:30", "2024-05-01T13:45:30", DateTimeKind::Unspecified},
      {"2024-05-01T13:45:30.1234567Z", "2024-05-01T13:45:30.1234567Z", DateTimeKind::Utc},
      {"2024-05-01T13:45:30.2500000+02:00", "2024-05-01T13:45:30.25+02:00", DateTimeKind::Local},
      {"2024-05-01T13:45:30-03:00", "2024-05-01T18:45:30+02:00", DateTimeKind::Local},
      {"0001-01-01T00:00:00+01:00", "0001-01-01T00:00:00+00:53", DateTimeKind::Local},
      {"2024-02-29", "2024-02-29T00:00:00", DateTimeKind::Unspecified},
      {"2024-05-01 13:45", "2024-05-01T13:45:00", DateTimeKind::Unspecified},
      {"2024-05-01T13:45:30.12345678Z", "2024-05-01T13:45:30.1234567Z", DateTimeKind::Utc},
  };
  for (auto [text, written, kind] : cases) {
    auto date = DateTime::Parse(text);
    // Stops the test here, as the next lines would read an empty optional.
    ASSERT_TRUE(date) << text;
    EXPECT_EQ(date->ToString(), written) << text;
    EXPECT_EQ(date->Kind(), kind) << text;
  }
}

TEST_F(DateTimeText, RefusesWhatIsNoDate) {
  for (auto text :
       {"", "2024", "2023-02-29", "2024-13-01", "2024-00-01", "0000-01-01", "2024-05-01T", "2024-05-01T24:00:00",
        "2024-05-01T13:45:30.", "2024-05-01T13:45:30ZZ", "2024-05-01T13:45:30+25:00", "01/05/2024"}) {
    EXPECT_FALSE(DateTime::Parse(text)) << text;
    EXPECT_FALSE(DateTimeOffset::Parse(text)) << text;
  }
}

TEST_F(DateTimeText, FollowsPatterns) {
  auto date = DateTime(2024, 5, 1, TimeSpan(13, 45, 30), DateTimeKind::Utc);
  // An empty pattern gives the general form, and a single letter such as D or d the culture's own
  // long or short one. Russian writes мая beside a day but май for the month alone. Some of the
  // spaces are no-break spaces, which look the same in a failure message.
  struct {
    const char *culture, *pattern, *text;
  } cases[] = {
      {"", "O", "2024-05-01T13:45:30.0000000Z"},
      {"", "", "05/01/2024 13:45:30"},
      {"", "dd/MM/yyyy", "01/05/2024"},
      {"", "D", "Wednesday, 01 May 2024"},
      {"en-US", "d", "5/1/2024"},
      {"en-US", "t", "1:45\u00A0PM"},
      {"pt-BR", "d", "01/05/2024"},
      {"pt", "D", "quarta-feira, 1 de maio de 2024"},
      {"de", "d", "01.05.2024"},
      {"tr", "d", "1.05.2024"},
      {"ru", "D", "среда, 1 мая 2024\u00A0г."},
      {"ru", "MMMM yyyy", "май 2024"},
      {"fr", "ddd MMM", "mer. mai"},
  };
  for (auto [culture, pattern, text] : cases)
    EXPECT_EQ(date.ToString(pattern, *Culture::Find(culture)), text) << culture;
}

using TimeZones = InBerlin;

TEST_F(TimeZones, LeadThereAndBack) {
  // In March the clock jumps from 01:59:59 to 03:00:00, one second later in UTC. In October 02:30
  // comes twice, and the second one, in winter time, is taken: 01:30 UTC.
  struct {
    const char *local, *utc;
  } cases[] = {
      {"2024-01-01T00:00:00", "2023-12-31T23:00:00Z"}, {"2024-07-01T00:00:00", "2024-06-30T22:00:00Z"},
      {"2024-03-31T01:59:59", "2024-03-31T00:59:59Z"}, {"2024-03-31T03:00:00", "2024-03-31T01:00:00Z"},
      {"2024-10-27T01:59:59", "2024-10-26T23:59:59Z"}, {"2024-10-27T02:30:00", "2024-10-27T01:30:00Z"},
  };
  for (auto [local, utc] : cases) {
    EXPECT_EQ(DateTime::Parse(local)->ToUtc().ToString(), utc);
    // A local date would write its offset too; As removes it so that the texts can match.
    EXPECT_EQ(DateTime::Parse(utc)->ToLocal().As(DateTimeKind::Unspecified).ToString(), local);
  }
  // Half past two falls into the skipped hour and is read with the winter offset of one hour.
  EXPECT_EQ(DateTime(2024, 3, 31, TimeSpan(2, 30, 0)).ToUtc().ToString(), "2024-03-31T01:30:00Z") << "never shown";
}

TEST_F(TimeZones, AnOffsetTellsTheInstant) {
  DateTimeOffset here = DateTime(2024, 5, 1, TimeSpan(12, 0, 0));
  EXPECT_EQ(here.ToString(), "2024-05-01T12:00:00+02:00");
  EXPECT_EQ(DateTimeOffset(here.Utc()).ToString(), "2024-05-01T10:00:00+00:00");
  // Equality goes by the instant, as both are 10:00 UTC.
  EXPECT_EQ(here, *DateTimeOffset::Parse("2024-05-01T07:00:00-03:00"));
  EXPECT_EQ(here.ToString("", Culture::Invariant()), "05/01/2024 12:00:00 +02:00");
  // Midnight of the first day at +02:00 lies two hours before the first UTC date, and must still
  // compare as earlier instead of stopping at the limit.
  EXPECT_LT(DateTimeOffset(DateTime(), TimeSpan(2, 0, 0)), DateTimeOffset(DateTime(), TimeSpan()));
}

TEST(DateTime, ReckonsWithTheCalendar) {
  // A day that the month lacks becomes its last one.
  EXPECT_EQ(DateTime(2024, 1, 31).AddMonths(1), DateTime(2024, 2, 29));
  EXPECT_EQ(DateTime(2024, 1, 31).AddMonths(-11), DateTime(2023, 2, 28));
  EXPECT_EQ(DateTime(2024, 2, 29).AddMonths(12), DateTime(2025, 2, 28));
  EXPECT_EQ(DateTime(2024, 5, 5).DayOfWeek(), DayOfWeek::Sunday);
  // Sums stop at the ends of the range, while the constructor throws for a date that doesn't
  // exist.
  EXPECT_EQ(DateTime().AddMonths(-1), DateTime::MinValue);
  EXPECT_EQ(DateTime::MinValue - TimeSpan::MaxValue, DateTime::MinValue);
  EXPECT_EQ(DateTime::MaxValue.AddDays(1), DateTime::MaxValue);
  EXPECT_GT(DateTime(2024, 1, 1) - DateTime::MinValue, TimeSpan::FromDays(700'000));
  EXPECT_THROW(DateTime(2023, 2, 29), std::out_of_range);
}

TEST(DateTime, ComparesWhatTheClockShows) {
  // The kind plays no part in equality.
  EXPECT_EQ(DateTime(2024, 5, 1).As(DateTimeKind::Utc), DateTime(2024, 5, 1).As(DateTimeKind::Local));
}

}
