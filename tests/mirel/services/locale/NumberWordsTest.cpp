/*
 * Checks that numbers, percentages and labels follow the culture set last. The language decides,
 * not the country: German in Switzerland still gives 12.345, and English in Germany 12,345.
 */
#include "mirel/services/locale/NumberWords.h"

#include "mirel/services/locale/WritingCulture.h"

namespace Mirel {

TEST(NumberWords, FollowTheLanguage) {
  struct {
    const char *Language, *Country, *Number, *Percent;
  } cases[] = {
      {"de", "de", "12.345", "42\u00A0%"}, {"de", "ch", "12.345", "42\u00A0%"}, {"ru", "", "12\u00A0345", "42%"},
      {"tr", "tr", "12.345", "%42"},       {"en", "de", "12,345", "42%"},
  };
  for (auto [language, country, number, percent] : cases) {
    SetWritingCulture(Culture::Of(language, country));
    EXPECT_EQ(NumberWords(12345), number);
    EXPECT_EQ(PercentWords(42), percent);
  }
  EXPECT_EQ(Labeled("Best", "7"), "Best: 7");
  SetWritingCulture(Culture::Of("fr", "fr"));
  // French puts a no-break space before the colon.
  EXPECT_EQ(Labeled("Record", "7"), "Record\u00A0: 7");
}

}
