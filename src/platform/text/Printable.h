/*
 * Lets a type with a const ToString be written to streams and by fmt, without code of its own for
 * either.
 */
#pragma once
#include <fmt/format.h>

#include <ostream>
#include <string>

namespace Platform {

template <class Value>
concept HasText = requires(const Value& value) { std::string(value.ToString()); };

template <HasText Value>
std::ostream& operator<<(std::ostream& stream, const Value& value) {
  return stream << value.ToString();
}

}

/* Inherits the parsing for strings, so width and alignment such as "{:>5}" work too. */
template <Platform::HasText Value>
struct fmt::formatter<Value> : fmt::formatter<std::string> {
  auto format(const Value& value, auto& context) const {
    return fmt::formatter<std::string>::format(value.ToString(), context);
  }
};
