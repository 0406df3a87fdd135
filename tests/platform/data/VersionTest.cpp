/*
 * Checks that versions are compared part by part as numbers, so 9 comes before 10, with missing
 * parts as zero.
 */
#include "platform/data/Version.h"

namespace Platform {

TEST(Version, ComparesNumbers) {
  EXPECT_LT(*Version::Parse("2.9.12"), *Version::Parse("2.10"));
  EXPECT_EQ(*Version::Parse("1.0"), *Version::Parse("1.0.0.0"));
  for (auto broken : {"", "1", "1.", "1.2.3.4.5", "1.2.3.4.", "1.x", "1.-2", "1 .2"}) {
    EXPECT_FALSE(Version::Parse(broken)) << broken;
  }
}

}
