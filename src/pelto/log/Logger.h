#pragma once
#include <memory>
#include <mutex>
#include <string>
#include <vector>

#include "pelto/Pelto.h"
#include "platform/log/Log.h"

namespace Pelto {

// Where the lines of the log end up: on the console, in a crash report.
class ILoggerSink {
public:
  virtual ~ILoggerSink() = default;
  virtual void I(const std::string& log) = 0;
  virtual void E(const std::string& log) = 0;  // of errors
};

class ConsoleLoggerSink : public ILoggerSink {
public:
  explicit ConsoleLoggerSink(bool onlyErrors = false) : onlyErrors_(onlyErrors) {}

  void I(const std::string& log) override {
    if (!onlyErrors_) Log::ToConsole({LogType::Log, {}}, log);
  }
  void E(const std::string& log) override { Log::ToConsole({LogType::Error, {}}, log); }

private:
  const bool onlyErrors_;
};

// Tells of each line where it comes from, and hands it to every sink: "[Board.Init:42:t1][I] 81 cells". While there is
// a logger, it hears everything that is said through Log. Its sinks may be called on any thread.
class Logger {
public:
  explicit Logger(std::shared_ptr<ILoggerSink> first = nullptr);
  ~Logger();

  void RegisterLoggerSink(std::shared_ptr<ILoggerSink>);
  // The first of its kind, or none.
  template <class Sink>
  std::shared_ptr<Sink> GetLoggerSink() const {
    for (const auto& sink : loggers_->All())
      if (auto found = std::dynamic_pointer_cast<Sink>(sink)) return found;
    return nullptr;
  }

private:
  using Sinks = std::vector<std::shared_ptr<ILoggerSink>>;

  struct SinkList {
    Sinks All() const;

    mutable std::mutex Guard;
    Sinks Sinks;
  };

  // Outlives the logger in those threads that are just writing a line.
  std::shared_ptr<SinkList> loggers_ = std::make_shared<SinkList>();
  Log::Listener before_;
};

}
