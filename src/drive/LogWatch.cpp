/*
 * Steps in before the log's present listener, notes the lines that are faults and passes each line
 * on. The mutex guards the notes, as lines may come from several threads.
 */
#include "drive/LogWatch.h"

namespace Drive {

namespace {

bool IsFault(const LogOrigin& origin, std::string_view text) {
  if (origin.Type == LogType::Exception) return true;  // a missing text can be logged as an exception, too
  if (text.ends_with("' não tem conteúdo.")) return true;

  std::string_view file = origin.Place.file_name();
  bool concernsLooks = file.contains("pelto/design/") || file.contains("platform/draw/");
  return concernsLooks && origin.Type == LogType::Error;
}

}

LogWatch::LogWatch() {
  // A line from another thread may arrive before `previous_` is set. `Hear` then waits for this
  // lock.
  std::lock_guard lock(mutex_);
  previous_ = Log::ListenWith([this](const LogOrigin& origin, std::string_view text) { Hear(origin, text); });
}

LogWatch::~LogWatch() { Log::ListenWith(previous_); }

void LogWatch::Hear(const LogOrigin& origin, std::string_view text) {
  std::unique_lock lock(mutex_);
  if (IsFault(origin, text)) faults_.emplace_back(text);
  // Unlocked first, because a listener that logs something itself would come back here and block.
  lock.unlock();
  previous_(origin, text);
}

void LogWatch::FailUnlessAllowed(const std::vector<std::string>& allowed) {
  std::lock_guard lock(mutex_);
  // The list is emptied before the check, so it is empty even if `Fail` throws.
  for (auto& fault : std::exchange(faults_, {}))
    if (std::ranges::none_of(allowed, [&](auto& text) { return fault.contains(text); }))
      Fail("The game logged: {}", fault);
}

}
