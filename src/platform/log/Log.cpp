#include "platform/log/Log.h"

#include <cstdio>
#include <mutex>

namespace Platform {

namespace {

void ToConsole(LogType type, std::string_view text) {
  auto* stream = type == LogType::Log ? stdout : stderr;
  std::fwrite(text.data(), 1, text.size(), stream);
  std::fputc('\n', stream);
}

std::mutex Guard;
std::shared_ptr<Log::Listener> Current = std::make_shared<Log::Listener>(ToConsole);

std::string Describe(std::exception_ptr error) {
  try {
    std::rethrow_exception(error);
  } catch (const std::exception& e) { return e.what(); } catch (...) {
    return "an error without a description";
  }
}

}

void Log::Exception(std::exception_ptr error, std::string_view doing) {
  Write(LogType::Exception, doing.empty() ? Describe(error) : fmt::format("{}: {}", doing, Describe(error)));
}

void Log::Write(LogType type, std::string_view text) {
  std::unique_lock lock(Guard);
  auto listener = Current;  // called without the lock: a listener may log
  lock.unlock();
  (*listener)(type, text);
}

Log::Listener Log::ListenWith(Listener listener) {
  auto next = std::make_shared<Log::Listener>(std::move(listener));
  std::lock_guard lock(Guard);
  std::swap(Current, next);
  return *next;
}

}
