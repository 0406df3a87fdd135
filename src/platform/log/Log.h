#pragma once
#include <functional>
#include <string>
#include <string_view>

#include <fmt/format.h>

namespace Platform {

enum class LogType { Error = 0, Assert = 1, Warning = 2, Log = 3, Exception = 4 };

// The stream of everything that is said about the running program. Callable from any thread.
class Log {
public:
  using Listener = std::function<void(LogType, std::string_view text)>;

  template <class... Args>
  static void Info(fmt::format_string<Args...> text, Args&&... args) {
    Write(LogType::Log, fmt::format(text, std::forward<Args>(args)...));
  }
  template <class... Args>
  static void Warning(fmt::format_string<Args...> text, Args&&... args) {
    Write(LogType::Warning, fmt::format(text, std::forward<Args>(args)...));
  }
  template <class... Args>
  static void Error(fmt::format_string<Args...> text, Args&&... args) {
    Write(LogType::Error, fmt::format(text, std::forward<Args>(args)...));
  }
  // `doing` tells what was under way: "while closing the dialog".
  static void Exception(std::exception_ptr, std::string_view doing = {});

  static void Write(LogType, std::string_view text);

  // Replaces the console, which is the listener of a program that sets none. Returns the one before.
  static Listener ListenWith(Listener);
};

}
