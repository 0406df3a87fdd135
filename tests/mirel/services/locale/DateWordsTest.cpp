/*
 * Checks that a date is written in the word order and month names of the language set last, with
 * and without its year.
 */
#include "mirel/services/locale/DateWords.h"

#include "mirel/services/locale/WritingCulture.h"
#include "platform/text/Culture.h"

namespace Mirel {

TEST(DateWords, AreInTheOrderOfTheLanguage) {
  struct {
    const char *language, *date, *dayAndMonth;
  } cases[] = {
      {"en", "December 6, 2026", "December 6"},
      {"de", "6. Dezember 2026", "6. Dezember"},
      {"pt", "6 de dezembro de 2026", "6 de dezembro"},
      {"es", "6 de diciembre de 2026", "6 de diciembre"},
      {"fr", "6 décembre 2026", "6 décembre"},
      {"ru", "6 декабря 2026\u00A0г.", "6 декабря"},
      {"tr", "6 Aralık 2026", "6 Aralık"},
  };
  for (auto [language, date, dayAndMonth] : cases) {
    // The culture is shared state that both functions read, so it has to be set before them. No
    // country is needed.
    SetWritingCulture(Culture::Of(language, ""));
    EXPECT_EQ(DateWords(DateTime(2026, 12, 6)), date);
    EXPECT_EQ(DayAndMonth(DateTime(2026, 12, 6)), dayAndMonth);
  }
}

}
