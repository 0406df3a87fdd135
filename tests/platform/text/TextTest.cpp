/*
 * Checks hashing, edit distance, Unicode conversion and the splitting of text into letters.
 */
#include "platform/text/Text.h"

#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Platform {

TEST(StableHash, NeverChanges) {
  // Fixed numbers, since two hashes from the same run would agree even after the method had
  // changed.
  EXPECT_EQ(StableHash("abc"), 1099313834);
  EXPECT_EQ(StableHash(""), 371857150);
}

TEST(EditDistance, CountsChanges) {
  // From flaw to lawn, f goes and n comes: 2. An accented letter is one change, though it takes
  // two bytes.
  struct {
    const char *a, *b;
    int distance;
  } cases[] = {{"flaw", "lawn", 2},       {"", "abc", 3}, {"abc", "", 3}, {"Casa", "casa", 1},
               {"coração", "coracao", 2}, {"", "", 0}};
  for (auto [a, b, distance] : cases) EXPECT_EQ(EditDistance(a, b), distance) << a << b;
}

TEST(Utf, ReplacesBadBytes) {
  // A sequence cut short gives one mark, but an overlong form or a surrogate gives one for each
  // byte. The literals are split because a and b would otherwise be read as hex digits.
  struct {
    std::string_view bytes;
    const char* text;
  } cases[] = {
      {"\xEF\xBB\xBF"
       "a",
       "a"},
      {"a\xFF"
       "b",
       "a\uFFFD"
       "b"},
      {"cut \xE2\x82", "cut \uFFFD"},
      {"\xC0\xAF", "\uFFFD\uFFFD"},
      {"\xED\xA0\x80", "\uFFFD\uFFFD\uFFFD"},
      {"\uFFFD meant", "\uFFFD meant"},
  };
  for (auto [bytes, text] : cases) EXPECT_EQ(DecodeUtf8(bytes), text);
  EXPECT_EQ(ToUtf8(std::u16string{0xD83D, u'x', 0xDE00}), "\uFFFDx\uFFFD");
  EXPECT_EQ(ToUtf8(ToUtf16("ğ 🔥")), "ğ 🔥");
}

TEST(Utf, CutsBetweenCharacters) {
  EXPECT_EQ(Utf16Length("é🔥a"), 4);
  // The flame takes two units, so a limit of 2 falls inside it and leaves é alone.
  const char* cuts[] = {"", "é", "é", "é🔥", "é🔥a", "é🔥a"};
  for (int units = 0; units < 6; units++) EXPECT_EQ(CutToUtf16("é🔥a", units), cuts[units]) << units;
}

TEST(Letters, TakeOneTileEach) {
  struct {
    const char* text;
    int count;
  } cases[] = {{"ação", 4}, {"ac\u0327a\u0303o", 4}, {"и\u0306од", 3}, {"о\u0301н", 2}, {"🔥", 1}, {"", 0}};
  for (auto [text, count] : cases) EXPECT_EQ(Letters(text).Count(), count) << text;
  EXPECT_EQ(Letters("ac\u0327a\u0303o"), Letters("ação"));
  // The length is given because a plain literal would end at the zero byte.
  EXPECT_EQ(Letters(std::string_view("a\0b", 3)).Count(), 3);
}

}
