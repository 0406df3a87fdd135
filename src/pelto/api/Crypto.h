/*
 * Encrypts and decrypts with a cipher fixed at construction; Decrypt returns an optional, which
 * callers must check before use.
 */
#pragma once
#include "pelto/Pelto.h"
#include "platform/data/Cipher.h"
#include "platform/data/Guid.h"

namespace Pelto {

class Crypto {
public:
  explicit Crypto(const Guid& key);

  std::string Encrypt(std::string_view plain) const { return cipher_.Encrypt(plain); }
  std::optional<std::string> Decrypt(std::string_view cipher) const { return cipher_.Decrypt(cipher); }

private:
  Aes128 cipher_;
};

}
