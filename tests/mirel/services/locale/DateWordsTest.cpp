#include "mirel/services/locale/DateWords.h"

#include "mirel/services/locale/WritingCulture.h"
#include "platform/text/Culture.h"

namespace Mirel {

TEST(DateWords, JoinDayAndMonthAsTheLanguageDoes) {
  std::pair<const char*, const char*> cases[] = {
      {"de", "6. Dezember"}, {"pt", "6 de dezembro"}, {"es", "6 de diciembre"}, {"fr", "6 décembre"},
      {"ru", "6 декабря"},   {"tr", "6 Aralık"},      {"en", "6 December"},
  };
  for (auto [language, words] : cases) {
    SetWritingCulture(Culture::Of(language, ""));
    EXPECT_EQ(DayAndMonth(DateTime(2026, 12, 6)), words);
  }
}

}
