/*
 * Computes MD5 and SHA-1 digests through OpenSSL, as raw bytes or as hexadecimal text.
 */
#include "platform/data/Digest.h"

#include <openssl/evp.h>

namespace Platform {

// Size must match the kind, 16 for MD5 and 20 for SHA-1, because OpenSSL writes the whole digest
// without knowing the size of the array.
template <std::size_t Size>
static std::array<std::uint8_t, Size> Digest(std::string_view data, const EVP_MD* kind) {
  std::array<std::uint8_t, Size> digest;
  if (!EVP_Digest(data.data(), data.size(), digest.data(), nullptr, kind, nullptr)) {
    throw std::runtime_error("The digest is not available.");
  }
  return digest;
}

static std::string Hex(std::span<const std::uint8_t> bytes) { return fmt::format("{:02x}", fmt::join(bytes, "")); }

std::string Md5(std::string_view data) { return Hex(Digest<16>(data, EVP_md5())); }
std::string Sha1(std::string_view data) { return Hex(Sha1Bytes(data)); }
std::array<std::uint8_t, 20> Sha1Bytes(std::string_view data) { return Digest<20>(data, EVP_sha1()); }

}
