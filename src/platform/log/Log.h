#pragma once
#include <functional>
#include <source_location>
#include <string>
#include <string_view>

#include <fmt/format.h>

namespace Platform {

enum class LogType { Error = 0, Assert = 1, Warning = 2, Log = 3, Exception = 4 };

struct LogOrigin {
  LogType Type;
  std::source_location Place;

  operator LogType() const { return Type; }
};

// A format text, together with the place in the code where it stands.
template <class... Args>
struct LogText {
  template <std::convertible_to<std::string_view> Text>
  consteval LogText(const Text& text, std::source_location place = std::source_location::current())
      : Format(text), Place(place) {}

  fmt::format_string<Args...> Format;
  std::source_location Place;
};

// Any thread may write.
class Log {
public:
  using Place = std::source_location;
  using Listener = std::function<void(LogOrigin, std::string_view text)>;

  template <class... Args>
  static void Info(LogText<std::type_identity_t<Args>...> text, Args&&... args) {
    Write(LogType::Log, fmt::format(text.Format, std::forward<Args>(args)...), text.Place);
  }
  template <class... Args>
  static void Warning(LogText<std::type_identity_t<Args>...> text, Args&&... args) {
    Write(LogType::Warning, fmt::format(text.Format, std::forward<Args>(args)...), text.Place);
  }
  template <class... Args>
  static void Error(LogText<std::type_identity_t<Args>...> text, Args&&... args) {
    Write(LogType::Error, fmt::format(text.Format, std::forward<Args>(args)...), text.Place);
  }
  // `doing` says what the program was doing, for example "while closing the dialog".
  static void Exception(std::exception_ptr, std::string_view doing = {}, Place = Place::current());

  static std::string Describe(std::exception_ptr);

  static void Write(LogType, std::string_view text, Place = Place::current());

  static void ToConsole(LogOrigin, std::string_view text);

  // Returns the previous listener, which no thread calls any more. A listener must not call this.
  static Listener ListenWith(Listener);
  // Calls this listener for every exception, whichever other one is set. Call this before other threads start.
  static void WatchExceptions(Listener);
};

}
