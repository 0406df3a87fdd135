/*
 * Checks text with placeholders and the number formats, mostly through tables of input and
 * expected text. FormatText fills numbered placeholders, each with an optional width and format;
 * NumberText draws a number by a picture with the marks of a culture; ToDisplayableValue shortens
 * large numbers to fit a small space.
 */
#include "platform/text/Format.h"

#include "platform/data/Guid.h"
#include "platform/text/Letters.h"
#include "platform/text/NumberClass.h"
#include "platform/time/DateTimeOffset.h"

namespace Platform {

TEST(FormatText, FillsPlaceholders) {
  // Widths count characters, not bytes: né in a width of 5 gets three spaces although é takes two
  // bytes. A negative width pads on the right, and text that is too long is never cut, as 12345 in
  // a width of 3 shows. A span of 25 hours has 01 for hh, because the full day is counted apart.
  // The pattern ffff cuts .12345 to .1234 rather than rounding it.
  struct {
    std::string filled;
    const char* expected;
  } cases[] = {
      {FormatText("{0} de {1}", 3, 10), "3 de 10"},
      {FormatText("{1}{{0}}{0}", "a", std::string("b")), "b{0}a"},
      {FormatText("[{0,5}|{0,-5}|{1, 3}]", "né", 12345), "[   né|né   |12345]"},
      {FormatText("{0,-5:000}|{1:F2}|{1:F}", 7, 2.345), "007  |2.35|2.35"},
      {FormatText("{0} {1}", true, Guid::One), "True 00000000-0000-0000-0000-000000000001"},
      {FormatText("{0:hh\\:mm} {0}", TimeSpan(25, 1, 2)), "01:01 1.01:01:02"},
      {FormatText("{0:yyyy'_'MM'_'dd} {0:HH:mm:ss.ffff} {0}", *DateTime::Parse("2024-05-01T13:45:30.12345")),
       "2024_05_01 13:45:30.1234 05/01/2024 13:45:30"},
      {FormatText("{0} {1}", U'é', Letters("ação")), "é ação"},
      {FormatText("no arguments"), "no arguments"},
      {fmt::format("{} {:>5}", TimeSpan(0, 1, 2), Letters("é")), "00:01:02     é"},
  };
  for (auto& [filled, expected] : cases) EXPECT_EQ(filled, expected);
}

TEST(FormatText, RefusesWhatItCannotFill) {
  // There is one argument, so index 1 is already out of reach; the last index doesn't even fit
  // into 32 bits.
  for (auto text : {"{1}", "{", "}", "{}", "{a}", "{0", "{-1}", "{0,}", "{0 x}", "{0:Q}", "{0:0x0}", "{99999999999}"}) {
    EXPECT_THROW(FormatText(text, 1), FormatError) << text;
  }
}

TEST(NumberText, DrawsPictures) {
  auto &invariant = Culture::Invariant(), &brazil = *Culture::Find("pt-BR");
  // Zeros in a picture are the fewest digits shown: 4 becomes 004, while 1000 keeps all four.
  // Halves round away from zero, so 0.5 gives 01 and 0.05 gives 0.1, and a carry may add a digit,
  // as 999.995 does. A negative number that rounds to zero loses its sign.
  struct {
    Decimal number;
    const char* format;
    const Culture& culture;
    const char* text;
  } cases[] = {
      {12345, "###,##0", invariant, "12,345"},
      {12345, "###,##0", brazil, "12.345"},
      {-1234567, "###,##0", invariant, "-1,234,567"},
      {0, "###,##0", invariant, "0"},
      {1.23, "##0.00", brazil, "1,23"},
      {2.0, "##0.00", invariant, "2.00"},
      {4, "000", invariant, "004"},
      {1000, "000", invariant, "1000"},
      {999.995, "F2", invariant, "1000.00"},
      {-0.001, "0.00", invariant, "0.00"},
      {0.5, "00", invariant, "01"},
      {0.05, "0.#", invariant, "0.1"},
      {0.04, "0.#", invariant, "0"},
      {1234.5, "N1", brazil, "1.234,5"},
      {2.0 / 3, "G15", invariant, "0.666666666666667"},
      {std::numeric_limits<std::int64_t>::min(), "", invariant, "-9223372036854775808"},
      {5, "0 km", invariant, "5 km"},
  };
  for (auto& [number, format, culture, text] : cases) EXPECT_EQ(NumberText(number, format, culture), text) << format;
}

TEST(NumberText, FitsIntoSmallSpaces) {
  auto &english = *Culture::Find("en"), &brazil = *Culture::Find("pt-BR");
  // Short forms are cut, not rounded: 1,999,999 is 1.99M and never claims to be two million.
  // INT_MIN is here because its positive counterpart doesn't fit into an int.
  struct {
    int number;
    const Culture& culture;
    const char* text;
  } cases[] = {
      {999, english, "999"},         {12345, english, "12,345"},  {1'999'999, english, "1.99M"},
      {1'000'000, english, "1.00M"}, {INT_MAX, english, "2.14B"}, {INT_MIN, english, "-2.14B"},
      {1234567, brazil, "1,23M"},    {12345, brazil, "12.345"},
  };
  for (auto& [number, culture, text] : cases) EXPECT_EQ(ToDisplayableValue(number, culture), text);
  EXPECT_EQ(ToDisplayableValue(-5000, english, false), "5,000");
  // Two decimals don't count: 1,010,000 is exactly 1.01 million, and one more leaves a rest that
  // the short form hides.
  EXPECT_FALSE(HasDecimalPart(1'010'000, NumberClass::Millions));
  EXPECT_TRUE(HasDecimalPart(1'010'001, NumberClass::Millions));
  EXPECT_FALSE(HasDecimalPart(1'010'001, GetNumberClass(999'999)));

  std::string suffixes;
  // The numbers from 11 to 13 take th despite their last digit, also in 111, and so does -1.
  for (int number : {0, 1, 2, 3, 4, 11, 12, 13, 21, 101, 111, -1}) suffixes += OrdinalSuffix(number);
  EXPECT_EQ(suffixes, "thstndrdththththststthth");
}

}
