#pragma once
#include <memory>
#include <mutex>
#include <string>
#include <vector>

#include "pelto/Pelto.h"
#include "platform/log/Log.h"

namespace Pelto {

class ILoggerSink {
public:
  virtual ~ILoggerSink() = default;
  virtual void I(const std::string& log) = 0;
  virtual void E(const std::string& log) = 0;  // receives errors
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

// Passes each line to every sink: "[Board.Init:42:t1][I] 81 cells". Sinks may be called on any thread.
class Logger {
public:
  explicit Logger(std::shared_ptr<ILoggerSink> first = nullptr);
  ~Logger();

  void RegisterLoggerSink(std::shared_ptr<ILoggerSink>);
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

  // Shared, because a thread may still be writing a line when the logger is destroyed.
  std::shared_ptr<SinkList> loggers_ = std::make_shared<SinkList>();
  Log::Listener before_;
};

}
