/*
 * Checks the digests, AES-128 in CBC mode and the key derivation against known values and against
 * each other.
 */
#include "platform/data/Cipher.h"

#include "platform/data/Digest.h"
#include "platform/data/Encoding.h"

namespace Platform {

TEST(Digest, KnownValues) {
  EXPECT_EQ(Md5(""), "d41d8cd98f00b204e9800998ecf8427e");
  EXPECT_EQ(Md5("abc"), "900150983cd24fb0d6963f7d28e17f72");
  EXPECT_EQ(Sha1("abc"), "a9993e364706816aba3e25717850c26c9cd0d89d");
}

TEST(Aes128, LeadsBack) {
  Aes128 cipher("0123456789abcdef", "fedcba9876543210");
  for (std::size_t size : {0, 1, 15, 16, 17, 1000}) {
    std::string plain(size, 'x');
    auto hidden = cipher.Encrypt(plain);
    // Padding adds 1 to 16 bytes, so 15 bytes become 16 and a full block of 16 becomes 32.
    EXPECT_EQ(hidden.size(), (size / 16 + 1) * 16);
    EXPECT_EQ(cipher.Decrypt(hidden), plain);
  }
  EXPECT_THROW(Aes128("short", "fedcba9876543210"), std::invalid_argument);
}

// From NIST SP 800-38A, F.2.1.
TEST(Aes128, AgreesWithTheStandard) {
  Aes128 cipher(*FromBase64("K34VFiiu0qar9xWICc9PPA=="), *FromBase64("AAECAwQFBgcICQoLDA0ODw=="));
  auto hidden = cipher.Encrypt(*FromBase64("a8G+4i5An5bpPX4Rc5MXKg=="));
  // The padding makes a second block, which the standard's example doesn't have, so only the first
  // is compared.
  EXPECT_EQ(ToBase64(hidden.substr(0, 16)), "dkmrrIEZskbO6Y6bEukZfQ==");
}

TEST(Aes128, RefusesWhatItDidNotWrite) {
  Aes128 cipher("0123456789abcdef", "fedcba9876543210"), other("0123456789abcdeF", "fedcba9876543210");
  auto hidden = cipher.Encrypt("The answer of the server");
  EXPECT_FALSE(other.Decrypt(hidden));
  EXPECT_FALSE(cipher.Decrypt(hidden.substr(0, 20)));
  EXPECT_FALSE(cipher.Decrypt(""));
}

TEST(DeriveKey, RepeatsTheDigest) {
  // One round hashes both texts joined, so this is the start of Sha1("abc") above.
  EXPECT_EQ(ToBase64(DeriveKey("ab", "c", 1, 16)), "qZk+NkcGgWq6PiVxeFDCbA==");
  // Twenty bytes are a whole SHA-1 digest, so the second round goes uncut into the third.
  EXPECT_EQ(DeriveKey("ab", "c", 3, 20), DeriveKey(DeriveKey("ab", "c", 2, 20), "", 1, 20));
}

}
