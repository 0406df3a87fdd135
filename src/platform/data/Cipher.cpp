/*
 * Encrypts and decrypts strings of bytes with AES-128 through OpenSSL, and derives keys from
 * passwords. Encrypt and Decrypt share Run, which differs between them only in a flag. Each call
 * starts afresh from the stored key and start vector, so calls don't depend on each other.
 */
#include "platform/data/Cipher.h"

#include <openssl/evp.h>

#include "platform/data/Digest.h"

namespace Platform {

Aes128::Aes128(std::string key, std::string startVector) : key_(std::move(key)), startVector_(std::move(startVector)) {
  if (key_.size() != Size || startVector_.size() != Size) throw std::invalid_argument("AES-128 needs 16 bytes.");
}

static std::optional<std::string> Run(bool encrypt, std::string_view data, const std::string& key,
                                      const std::string& vector) {
  auto bytes = [](auto& text) { return reinterpret_cast<const unsigned char*>(text.data()); };
  std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)> cipher(EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
  // Padding adds 1 to 16 bytes, so one extra block is always enough: 5 bytes become 16, and 16
  // become 32. The string is cut to the written length at the end.
  std::string result(data.size() + Aes128::Size, '\0');
  auto* out = reinterpret_cast<unsigned char*>(result.data());

  int written = 0, last = 0;
  if (!EVP_CipherInit_ex(cipher.get(), EVP_aes_128_cbc(), nullptr, bytes(key), bytes(vector), encrypt) ||
      !EVP_CipherUpdate(cipher.get(), out, &written, bytes(data), int(data.size())) ||
      !EVP_CipherFinal_ex(cipher.get(), out + written, &last)) {
    return {};
  }
  result.resize(written + last);
  return result;
}

std::string Aes128::Encrypt(std::string_view plain) const { return Run(true, plain, key_, startVector_).value(); }

std::optional<std::string> Aes128::Decrypt(std::string_view cipher) const {
  return Run(false, cipher, key_, startVector_);
}

// Hashes the password followed by the salt, then each digest again. A size of 16 takes the first
// 16 of the 20 bytes.
std::string DeriveKey(std::string_view password, std::string_view salt, int rounds, int size) {
  std::string key(password);
  key += salt;
  for (int i = 0; i < rounds; i++) {
    auto digest = Sha1Bytes(key);
    key.assign(digest.begin(), digest.end());
  }
  return key.substr(0, size);
}

}
