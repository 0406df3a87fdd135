/*
 * Records log messages in two bounded queues, one short for the screen and one long for sharing.
 * OfThisProgram() puts a listener in front of the current one. That listener owns the book, so
 * later calls find the same book through the weak pointer. Each new message sets `Changed`, which
 * tells a reader to fetch the text again.
 */
#include "mirel/debug/LogBook.h"

#include <thread>

#include <fmt/ranges.h>

#include "mirel/widgets/controls/Verbatim.h"
#include "pelto/design/DsComponents.h"
#include "platform/time/WallClock.h"

namespace Mirel::Debug {

namespace {

bool IsError(LogType type) { return type == LogType::Error || type == LogType::Exception; }

Color GetLogColor(LogType type) {
  return DsColorComponent(IsError(type) ? "bad" : type == LogType::Warning ? "coin-lip" : "ink").GetColor();
}

std::string FirstCharacters(std::string_view text, std::size_t count) {
  // Bytes of the form 10xxxxxx continue a UTF-8 character and aren't counted, so the cut never
  // splits one. With a count of 2, "aéb" becomes "aé": the count is 0 when "b" begins.
  auto beginsOneTooMany = [&](char byte) { return (byte & 0xC0) != 0x80 && count-- == 0; };
  return {text.begin(), std::ranges::find_if(text, beginsOneTooMany)};
}

}

std::shared_ptr<LogBook> LogBook::OfThisProgram() {
  static std::weak_ptr<LogBook> current;  // the program's log keeps the book
  if (auto book = current.lock()) return book;

  auto book = std::make_shared<LogBook>();
  current = book;
  // ListenWith returns the listener that it replaces. The console is installed just to get hold of
  // the previous one, which the new listener then calls.
  auto previous = Log::ListenWith(Log::ToConsole);
  Log::ListenWith(
      [previous, book, thread = std::this_thread::get_id()](const LogOrigin& origin, std::string_view text) {
        // Messages of all threads are passed on, but only those of the creating thread reach the
        // book, whose queues have no lock.
        previous(origin, text);
        if (std::this_thread::get_id() == thread) book->HandleLogMessage(origin, text);
      });
  return book;
}

void LogBook::HandleLogMessage(const LogOrigin& origin, std::string_view text) {
  if (onScreenLogQueue_.size() >= MaxLogsOnScreen) onScreenLogQueue_.pop_front();
  if (shareLogQueue_.size() >= MaxLogsShare) shareLogQueue_.pop_front();

  auto time = WallClock::Now().ToString("HH:mm:ss");
  auto file = std::filesystem::path(origin.Place.file_name()).filename().string();
  // Added after the text is cut, so a long error still shows its file and line.
  auto place = IsError(origin.Type) ? fmt::format("\n{}:{}", file, origin.Place.line()) : "";
  onScreenLogQueue_.push_back({time, FirstCharacters(text, MaxCharactersPerLogOnScreen) + place, origin.Type});
  shareLogQueue_.push_back(fmt::format("{} {}{}", time, FirstCharacters(text, MaxCharactersPerLogOnShare), place));
  Changed = true;
}

void LogBook::Clear() {
  onScreenLogQueue_.clear();
  shareLogQueue_.clear();
  Changed = true;
}

std::string LogBook::OnScreenText() const {
  std::vector<std::string> lines;
  // The loop uses a copy, because looking up a colour may write to the log.
  for (const auto& [time, text, type] : std::deque(onScreenLogQueue_))
    lines.push_back(fmt::format("{} <color={}>{}</color>", time, GetLogColor(type).Hex(), Verbatim(text)));
  return fmt::to_string(fmt::join(lines, "\n"));
}

}
