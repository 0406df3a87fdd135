/*
 * Converts bytes to and from Base64, and text to and from percent codes. Values, the reverse of
 * Alphabet, serves both: it decodes Base64 letters and tells PercentEncode which characters are
 * letters or digits. Malformed Base64 gives nothing, whereas a malformed percent code stays in the
 * text as it is.
 */
#include "platform/data/Encoding.h"

namespace Platform {

static constexpr std::string_view Alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

// Indexed by the unsigned byte; -1 marks a character outside the alphabet, including "=".
static constexpr auto Values = [] {
  std::array<std::int8_t, 256> values{};
  values.fill(-1);
  for (std::size_t i = 0; i < Alphabet.size(); i++) values[std::uint8_t(Alphabet[i])] = std::int8_t(i);
  return values;
}();

std::string ToBase64(std::string_view bytes) {
  std::string text;
  text.reserve((bytes.size() + 2) / 3 * 4);
  for (std::size_t i = 0; i < bytes.size(); i += 3) {
    auto part = bytes.substr(i, 3);
    std::uint32_t bits = 0;
    for (std::size_t k = 0; k < 3; k++) bits = bits << 8 | (k < part.size() ? std::uint8_t(part[k]) : 0);
    // A part of n bytes gives n + 1 letters, and "=" fills the rest: "M" (0x4D) gives the values
    // 19 and 16, so "TQ==".
    for (std::size_t k = 0; k < 4; k++) text += k <= part.size() ? Alphabet[bits >> (18 - 6 * k) & 63] : '=';
  }
  return text;
}

std::optional<std::string> FromBase64(std::string_view text) {
  if (text.size() % 4) return {};
  text.remove_suffix(text.ends_with("==") ? 2 : text.ends_with('=') ? 1 : 0);

  std::string bytes;
  bytes.reserve(text.size() / 4 * 3 + 2);
  std::uint32_t bits = 0;
  int waiting = 0;
  for (char c : text) {
    int value = Values[std::uint8_t(c)];
    if (value < 0) return {};
    bits = bits << 6 | std::uint32_t(value);
    waiting += 6;
    // Takes the oldest 8 waiting bits; the cast drops the bits above them, which were already
    // used. For "TQ==" 12 bits are waiting after "Q", so the shift is 4 and gives "M". The last 4
    // bits are left over and ignored.
    if (waiting >= 8) bytes += char(bits >> (waiting -= 8));
  }
  return bytes;
}

std::string PercentEncode(std::string_view text) {
  std::string encoded;
  for (char c : text) {
    bool plain = (Values[std::uint8_t(c)] >= 0 && c != '+' && c != '/') || std::string_view("-._~").contains(c);
    encoded += plain ? std::string(1, c) : fmt::format("%{:02X}", std::uint8_t(c));
  }
  return encoded;
}

std::string PercentDecode(std::string_view text) {
  std::string decoded;
  for (std::size_t i = 0; i < text.size(); i++) {
    std::uint8_t byte = 0;
    auto digits = text.substr(i).starts_with('%') ? text.substr(i + 1, 2) : "";
    // Both characters must be hexadecimal digits: "%41" becomes "A", but "%4G" and a "%" at the
    // end stay.
    bool isCode = digits.size() == 2 && std::from_chars(digits.begin(), digits.end(), byte, 16).ptr == digits.end();
    decoded += isCode ? char(byte) : text[i];
    if (isCode) i += 2;
  }
  return decoded;
}

}
