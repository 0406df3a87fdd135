#pragma once
#include <array>
#include <string>
#include <string_view>
#include <type_traits>
#include <utility>

namespace Mirel {

// The signature contains "[Value = Place::Home]", or "[Value = (Place)7]" for a number without a member.
template <auto Value>
constexpr std::string_view NameInSignature() {
  std::string_view signature = __PRETTY_FUNCTION__;
  auto start = signature.find_last_of(":)") + 1;
  if (signature[start - 1] == ')') return {};
  return signature.substr(start, signature.size() - start - 1);
}

// Returns the member's name, such as "Home". Only the `Count` values from `First` on have names.
template <class Enum, int First = 0, int Count = 64>
  requires std::is_scoped_enum_v<Enum>
std::string MemberName(Enum value) {
  static constexpr auto Names = []<int... Numbers>(std::integer_sequence<int, Numbers...>) {
    return std::array{NameInSignature<Enum(First + Numbers)>()...};
  }(std::make_integer_sequence<int, Count>());

  auto index = std::size_t(int(value) - First);
  if (index >= Names.size() || Names[index].empty()) return std::to_string(int(value));
  return std::string(Names[index]);
}

}
