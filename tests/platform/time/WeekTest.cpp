/*
 * Checks that the country, not the language, decides the week's first day: Spanish has Monday in
 * Spain but Sunday in Mexico.
 */
#include "platform/time/Week.h"

#include "platform/text/Culture.h"

namespace Platform {

TEST(Week, BeginsAsTheCountryHasIt) {
  using enum DayOfWeek;
  std::pair<const char*, DayOfWeek> cases[] = {
      {"", Sunday}, {"en-US", Sunday}, {"en-GB", Monday}, {"ru", Monday}, {"es-ES", Monday}, {"es-MX", Sunday},
  };
  for (auto [name, day] : cases) EXPECT_EQ(FirstDayOfWeek(*Culture::Find(name)), day) << name;
}

}
