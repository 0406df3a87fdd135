#pragma once
#include "pelto/Pelto.h"
#include "platform/data/Cipher.h"
#include "platform/data/Guid.h"

namespace Pelto {

// Enciphers and deciphers the answers of a server. Both sides use the same key.
class Crypto {
public:
  explicit Crypto(const Guid& key);

  std::string Encrypt(std::string_view plain) const { return cipher_.Encrypt(plain); }
  std::optional<std::string> Decrypt(std::string_view cipher) const { return cipher_.Decrypt(cipher); }

private:
  Aes128 cipher_;
};

}
