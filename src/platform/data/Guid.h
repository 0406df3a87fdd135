#pragma once
#include <array>
#include <compare>
#include <cstdint>
#include <functional>
#include <optional>
#include <string>
#include <string_view>

#include "platform/text/Printable.h"

namespace Platform {

class Guid {
public:
  static const Guid Empty, One;

  constexpr Guid() = default;
  static Guid Random();
  // The same name in the same space always gives the same Guid, on every device (RFC 4122, version 5).
  static Guid FromName(const Guid& space, std::string_view name);

  // Reads 32 hexadecimal digits, with or without hyphens.
  static std::optional<Guid> Parse(std::string_view);
  std::string ToString() const;  // lower case, 8-4-4-4-12
  std::string Digits() const;    // the same text without hyphens

  constexpr bool IsEmpty() const { return *this == Guid(); }
  constexpr auto operator<=>(const Guid&) const = default;

  std::array<std::uint8_t, 16> Bytes{};  // in the order in which the text has them
};

inline constexpr Guid Guid::Empty;
inline constexpr Guid Guid::One = [] {
  Guid one;
  one.Bytes.back() = 1;
  return one;
}();

}

template <>
struct std::hash<Platform::Guid> {
  std::size_t operator()(const Platform::Guid&) const noexcept;
};
