/*
 * Checks one known ciphertext in both directions, that a shortened one under another key gives
 * nullopt, and that an empty Guid is refused.
 */
#include "pelto/api/Crypto.h"

#include "platform/data/Encoding.h"

namespace Pelto {

TEST(Crypto, OpensWhatOtherServersClosed) {
  Crypto crypto(*Guid::Parse("0f1e2d3c-4b5a-6978-8796-a5b4c3d2e1f0"));
  auto answer = FromBase64("h/6AYbJ97naCtPEz82XRFA==");
  EXPECT_EQ(crypto.Decrypt(*answer), R"({"Ok":true})");
  EXPECT_EQ(crypto.Encrypt(R"({"Ok":true})"), answer);
  EXPECT_EQ(Crypto(Guid::Random()).Decrypt(answer->substr(1)), std::nullopt);
  EXPECT_THROW(Crypto{Guid::Empty}, std::invalid_argument);
}

}
