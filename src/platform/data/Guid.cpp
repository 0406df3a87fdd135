/*
 * Creates, reads and writes 16-byte identifiers. Random fills them with random bytes and FromName
 * with a digest of a space and a name; both then pass through Marked, which overwrites the version
 * and variant bits. Parse and ToString keep the bytes in text order, so they undo each other.
 */
#include "platform/data/Guid.h"

#include <openssl/rand.h>

#include "platform/data/Digest.h"

namespace Platform {

// The upper half of byte 6 holds the version and the top two bits of byte 8 are 10: for version 5,
// 0xA7 becomes 0x57, and in byte 8 0x12 becomes 0x92.
static Guid Marked(Guid id, int version) {
  id.Bytes[6] = (id.Bytes[6] & 0x0F) | (version << 4);
  id.Bytes[8] = (id.Bytes[8] & 0x3F) | 0x80;
  return id;
}

Guid Guid::Random() {
  Guid id;
  if (RAND_bytes(id.Bytes.data(), id.Bytes.size()) != 1) throw std::runtime_error("The system gives no random bytes.");
  return Marked(id, 4);
}

Guid Guid::FromName(const Guid& space, std::string_view name) {
  if (space.IsEmpty()) throw std::invalid_argument("Value cannot be guid empty.");
  if (name.find_first_not_of(" \t\r\n") == name.npos) {
    throw std::invalid_argument("Value cannot be null or whitespace.");
  }
  std::string named(space.Bytes.begin(), space.Bytes.end());
  auto digest = Sha1Bytes(named.append(name));

  Guid id;
  // Only the first 16 of the 20 digest bytes fit.
  std::copy_n(digest.begin(), id.Bytes.size(), id.Bytes.begin());
  return Marked(id, 5);
}

static int HexDigit(char c) {
  if (c >= '0' && c <= '9') return c - '0';
  // Setting this bit turns "A" to "F" into lower case, so one range check covers both.
  c |= 0x20;
  return c >= 'a' && c <= 'f' ? c - 'a' + 10 : -1;
}

std::optional<Guid> Guid::Parse(std::string_view text) {
  bool hyphens = text.size() == 36;
  if (!hyphens && text.size() != 32) return {};

  Guid id;
  auto next = text.begin();
  for (std::size_t i = 0; i < id.Bytes.size(); i++) {
    // The length alone decides whether hyphens are expected; then each must stand exactly before
    // bytes 4, 6, 8 and 10.
    if (hyphens && (i == 4 || i == 6 || i == 8 || i == 10) && *next++ != '-') return {};
    int high = HexDigit(*next++), low = HexDigit(*next++);
    if (high < 0 || low < 0) return {};
    id.Bytes[i] = high << 4 | low;
  }
  return id;
}

std::string Guid::ToString() const {
  auto text = Digits();
  // Goes from back to front, so that an inserted hyphen doesn't shift the places still to come.
  for (int place : {20, 16, 12, 8}) text.insert(place, 1, '-');
  return text;
}

std::string Guid::Digits() const { return fmt::format("{:02x}", fmt::join(Bytes, "")); }

}

std::size_t std::hash<Platform::Guid>::operator()(const Platform::Guid& id) const noexcept {
  return std::hash<std::string_view>()({reinterpret_cast<const char*>(id.Bytes.data()), id.Bytes.size()});
}
