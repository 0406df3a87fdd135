/*
 * Checks that packing leads back and that damaged or oversized data is refused.
 */
#include "platform/data/Gzip.h"

namespace Platform {

TEST(Gzip, LeadsBack) {
  for (std::size_t size : {0, 1, 5000, 100'000}) {
    std::string plain;
    for (std::size_t i = 0; i < size; i++) plain += char(i * i / 7);
    EXPECT_EQ(Gunzip(Gzip(plain)), plain);
  }
  // Packed streams may be joined; they unpack one after the other.
  EXPECT_EQ(Gunzip(Gzip("one ") + Gzip("two")), "one two");
}

TEST(Gzip, RefusesDamageAndBombs) {
  auto packed = Gzip(std::string(1'000'000, '0'));
  auto changed = packed;
  // The last 8 bytes are checksum and length; the sixth from the end lies in the checksum.
  changed[packed.size() - 6] ^= 1;
  EXPECT_TRUE(Gunzip(packed, 1'000'000));
  EXPECT_FALSE(Gunzip(packed, 999'999));
  EXPECT_FALSE(Gunzip(packed.substr(0, packed.size() - 1)));
  EXPECT_FALSE(Gunzip(changed));
  EXPECT_FALSE(Gunzip("{\"plain\": true}"));
  EXPECT_FALSE(Gunzip(""));
}

}
