/*
 * Sends each message to one replaceable listener, and exceptions to a watcher as well. Write
 * copies the shared pointer under the lock and calls the listener outside it; ListenWith relies on
 * these copies to see when the old listener is no longer in use.
 */
#include "platform/log/Log.h"

#include <cstdio>
#include <mutex>
#include <thread>

namespace Platform {

namespace {

std::mutex Guard;
std::shared_ptr<Log::Listener> Current = std::make_shared<Log::Listener>(Log::ToConsole);
Log::Listener ExceptionWatcher;

}

std::string Log::Describe(std::exception_ptr error) {
  try {
    // Rethrowing is the way to reach the object behind the pointer, which must not be null.
    std::rethrow_exception(error);
  } catch (const std::exception& e) { return e.what(); } catch (...) {
    return "an error without a description";
  }
}

void Log::Exception(std::exception_ptr error, std::string_view doing, Place place) {
  Write(LogType::Exception, doing.empty() ? Describe(error) : fmt::format("{}: {}", doing, Describe(error)), place);
}

void Log::ToConsole(LogOrigin origin, std::string_view text) {
  auto* stream = origin.Type == LogType::Log ? stdout : stderr;
  std::fwrite(text.data(), 1, text.size(), stream);
  std::fputc('\n', stream);
}

void Log::Write(LogType type, std::string_view text, Place place) {
  std::unique_lock lock(Guard);
  auto listener = Current;  // the listener is called without the lock, because it may log as well
  lock.unlock();
  (*listener)({type, place}, text);
  if (type == LogType::Exception && ExceptionWatcher) ExceptionWatcher({type, place}, text);
}

void Log::WatchExceptions(Listener watcher) { ExceptionWatcher = std::move(watcher); }

Log::Listener Log::ListenWith(Listener listener) {
  auto next = std::make_shared<Log::Listener>(std::move(listener));
  std::unique_lock lock(Guard);
  // From here on Write picks up the new listener, so the old one's count can only fall. A listener
  // calling this would wait for its own copy forever.
  std::swap(Current, next);
  lock.unlock();
  while (next.use_count() > 1) std::this_thread::yield();  // another thread is still calling the old listener
  return *next;
}

}
