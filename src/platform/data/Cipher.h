#pragma once
#include <optional>
#include <string>
#include <string_view>

namespace Platform {

// AES with a key of 16 bytes, in chained blocks (CBC) filled up by PKCS #7. Bytes are kept in strings.
class Aes128 {
public:
  static constexpr int Size = 16;  // of the key, the start vector and a block

  // A key or vector of another size is a std::invalid_argument.
  Aes128(std::string key, std::string startVector);

  std::string Encrypt(std::string_view plain) const;
  std::optional<std::string> Decrypt(std::string_view cipher) const;  // nothing for a wrong key or cut data

private:
  std::string key_, startVector_;
};

// A key made of a password by repeated SHA-1 (PBKDF1), of at most 20 bytes.
std::string DeriveKey(std::string_view password, std::string_view salt, int rounds, int size);

}
