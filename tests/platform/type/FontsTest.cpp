/*
 * Checks which font is found for a family, weight and slant, and what stands in when a family or a
 * letter is missing.
 */
#include "platform/type/Fonts.h"

#include "platform/log/Log.h"

namespace Platform {

TEST(Fonts, FindsFamilyAndWeight) {
  auto *bold = Fonts::Get("Manrope", 800), *normal = Fonts::Get("Manrope", 600);
  ASSERT_TRUE(bold && normal);
  EXPECT_NE(bold, normal);
  // No font has this weight, so the nearest one is taken.
  EXPECT_EQ(Fonts::Get("Manrope", 990), bold);
  EXPECT_NE(Fonts::Get("Manrope", 800, true), bold);
}

TEST(Fonts, NamesAMissingFamilyOnce) {
  int lines = 0;
  auto before = Log::ListenWith([&](LogType, std::string_view) { ++lines; });
  auto* other = Fonts::Get("Nobody Has This", 600);
  // Another weight of the same missing family must add no second line to the log.
  Fonts::Get("Nobody Has This", 800);
  Log::ListenWith(before);
  EXPECT_EQ(other, Fonts::Get("Manrope", 600));
  EXPECT_EQ(lines, 1);
}

TEST(Fonts, LendsMissingLetters) {
  auto* font = Fonts::Get("Manrope", 600);
  EXPECT_EQ(Fonts::For(U'Ж', font), font);
  EXPECT_NE(Fonts::For(U'♥', font)->GlyphOf(U'♥'), 0u);
  // A private code point that no font draws gives back the font asked for, not null.
  EXPECT_EQ(Fonts::For(U'\U000F0000', font), font);
}

}
