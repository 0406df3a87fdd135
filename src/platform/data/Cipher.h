#pragma once
#include <optional>
#include <string>
#include <string_view>

namespace Platform {

// AES with a key of 16 bytes, in CBC mode with the padding of PKCS #7. Strings hold the bytes.
class Aes128 {
public:
  static constexpr int Size = 16;  // bytes in the key, in the start vector and in a block

  // Throws std::invalid_argument if the key or the vector has another size.
  Aes128(std::string key, std::string startVector);

  std::string Encrypt(std::string_view plain) const;
  std::optional<std::string> Decrypt(std::string_view cipher) const;  // empty if the key is wrong or the data is cut

private:
  std::string key_, startVector_;
};

// Repeats SHA-1 (PBKDF1), so a key has at most 20 bytes.
std::string DeriveKey(std::string_view password, std::string_view salt, int rounds, int size);

}
