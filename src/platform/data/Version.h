#pragma once
#include <array>
#include <optional>
#include <string_view>

namespace Platform {

// A version such as "2.10.3": two to four numbers, each compared as a number. A missing number counts as 0.
struct Version {
  std::array<int, 4> Numbers{};

  static std::optional<Version> Parse(std::string_view);
  constexpr auto operator<=>(const Version&) const = default;
};

}
