/*
 * Turns each log message into one line with its file, function, line number, thread and severity,
 * and passes it to the registered sinks. The constructor replaces the current log listener and the
 * destructor puts it back, so loggers that overlap must be destroyed in reverse order.
 */
#include "pelto/log/Logger.h"

namespace Pelto {

namespace {

// Returns "Init" for "Task<> Pelto::Board::Init(int)::(anonymous class)::operator()() const".
std::string MemberOf(std::string_view function) {
  std::string name;
  int depth = 0;  // how deeply the position is nested in template arguments
  for (std::size_t i = 0; i < function.size(); ++i) {
    char letter = function[i];
    // Such a parenthesis belongs to a name and doesn't start the parameters, so it is skipped up
    // to its end.
    if (function.substr(i).starts_with("(anonymous"))
      i = function.find(')', i);
    else if (letter == '(' && depth == 0)
      break;
    else if (letter == '<')
      ++depth;
    else if (letter == '>')
      --depth;
    else if (depth == 0)
      name += letter;
  }
  // Here the name is "Task Pelto::Board::Init", of which the part after the last colon or space is
  // kept. Without either, npos + 1 is 0 and the whole name remains.
  return name.substr(name.find_last_of(": ") + 1);
}

// Numbers the threads in the order in which they first log. The main thread is the first.
int ThreadNumber() {
  static std::atomic<int> last = 0;
  thread_local int number = ++last;
  return number;
}

bool IsError(LogType type) { return type != LogType::Log && type != LogType::Warning; }

std::string Line(const LogOrigin& origin, std::string_view text) {
  auto file = std::filesystem::path(origin.Place.file_name()).stem().string();
  return fmt::format("[{}.{}:{}:t{}][{}] {}", file, MemberOf(origin.Place.function_name()), origin.Place.line(),
                     ThreadNumber(), IsError(origin.Type) ? 'E' : 'I', text);
}

}

Logger::Logger(std::shared_ptr<ILoggerSink> first) {
  if (first) RegisterLoggerSink(std::move(first));
  // Captures the shared list and not the logger, which may be gone while another thread is still
  // in here.
  before_ = Log::ListenWith([sinks = loggers_](const LogOrigin& origin, std::string_view text) {
    auto line = Line(origin, text);
    for (const auto& sink : sinks->All()) IsError(origin.Type) ? sink->E(line) : sink->I(line);
  });
}

Logger::~Logger() { Log::ListenWith(std::move(before_)); }

void Logger::RegisterLoggerSink(std::shared_ptr<ILoggerSink> sink) {
  std::lock_guard lock(loggers_->Guard);
  loggers_->Sinks.push_back(std::move(sink));
}

// Returns a copy, so that sinks run without the lock and may register another sink without a
// deadlock.
Logger::Sinks Logger::SinkList::All() const {
  std::lock_guard lock(Guard);
  return Sinks;
}

}
