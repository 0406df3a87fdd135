/*
 * Checks Base64 in both directions and percent encoding on small inputs.
 */
#include "platform/data/Encoding.h"

namespace Platform {

TEST(Base64, LeadsBack) {
  // The bytes carry a length because the last case begins with a zero byte.
  struct {
    std::string_view bytes;
    const char* text;
  } cases[] = {
      {"", ""}, {"f", "Zg=="}, {"fo", "Zm8="}, {"foo", "Zm9v"}, {"foob", "Zm9vYg=="}, {{"\0\xFF\xFE", 3}, "AP/+"},
  };
  for (auto [bytes, text] : cases) {
    EXPECT_EQ(ToBase64(bytes), text);
    EXPECT_EQ(FromBase64(text), bytes);
  }
  // Padding must be complete and stand only at the end, and white space is refused.
  for (auto broken : {"Zg", "Zg=", "Z===", "====", "Zg==Zg==", "Zm 9", "Zm9\n"})
    EXPECT_FALSE(FromBase64(broken)) << broken;
}

TEST(PercentEncode, LeavesOnlyPlainLetters) {
  EXPECT_EQ(PercentEncode("a-b_c.d~e/f g&h=é+\r\n"), "a-b_c.d~e%2Ff%20g%26h%3D%C3%A9%2B%0D%0A");
}

}
