/*
 * Turns a Guid into the one cipher that a Crypto uses in both directions, and throws if the Guid
 * is empty.
 */
#include "pelto/api/Crypto.h"

namespace Pelto {

namespace {

Aes128 CipherFor(const Guid& key) {
  if (key.IsEmpty()) throw std::invalid_argument("[Crypto] Key não pode ser nula ou GUID.Empty.");
  auto digits = key.Digits();
  return {DeriveKey(digits, digits.substr(24), 4096, Aes128::Size), digits.substr(0, Aes128::Size)};
}

}

Crypto::Crypto(const Guid& key) : cipher_(CipherFor(key)) {}

}
