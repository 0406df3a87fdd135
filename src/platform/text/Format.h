#pragma once
#include <fmt/format.h>

#include <array>
#include <functional>
#include <span>
#include <stdexcept>

#include "platform/text/Numbers.h"
#include "platform/text/Printable.h"
#include "platform/text/Utf.h"

namespace Platform {

// Thrown if a text has a placeholder for a missing argument, or one that can't be read.
struct FormatError : std::runtime_error {
  template <class... Args>
  FormatError(fmt::format_string<Args...> text, Args&&... args)
      : std::runtime_error(fmt::format(text, std::forward<Args>(args)...)) {}
};

// A value that can stand in a text: a text, a number, "True" or "False", or anything with a ToString.
class FormatArgument {
public:
  FormatArgument(std::string text) : write_([text = std::move(text)](auto, auto&) { return text; }) {}
  FormatArgument(std::string_view text) : FormatArgument(std::string(text)) {}
  FormatArgument(const char* text) : FormatArgument(std::string(text)) {}
  FormatArgument(char32_t letter) : FormatArgument(ToUtf8(letter)) {}
  FormatArgument(bool value) : FormatArgument(value ? "True" : "False") {}
  FormatArgument(const void*) = delete;  // a pointer would be converted to a bool
  template <class Number>
    requires std::is_arithmetic_v<Number>
  FormatArgument(Number number)
      : write_([number](auto format, auto& culture) { return NumberText(number, format, culture); }) {}
  template <HasText Value>
  FormatArgument(Value value)
      : write_([value](auto format, auto& culture) {
          if constexpr (requires { value.ToString(format, culture); })
            return value.ToString(format, culture);
          else if constexpr (requires { value.ToString(format); })
            return value.ToString(format);
          else
            return value.ToString();
        }) {}

  std::string ToText(std::string_view format, const Culture& culture) const { return write_(format, culture); }

private:
  std::function<std::string(std::string_view format, const Culture&)> write_;
};

// Fills placeholders such as "{0}", "{0:000}" and "{0,5}" (five letters wide). Doubled braces become single ones.
std::string FormatText(std::string_view text, std::span<const FormatArgument>, const Culture& = Culture::Invariant());

template <class... Args>
  requires(std::convertible_to<Args, FormatArgument> && ...)
std::string FormatText(std::string_view text, const Args&... args) {
  return FormatText(text, std::span<const FormatArgument>(std::array<FormatArgument, sizeof...(args)>{args...}));
}

inline std::string InvariantText(const FormatArgument& value) { return value.ToText({}, Culture::Invariant()); }

}
