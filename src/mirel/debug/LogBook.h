#pragma once
#include <deque>

#include "mirel/services/Mirel.h"
#include "platform/log/Log.h"

namespace Mirel::Debug {

// Keeps the latest lines of the log: a few short ones for the screen, and many long ones for sharing.
class LogBook {
public:
  static constexpr std::size_t MaxLogsOnScreen = 100, MaxCharactersPerLogOnScreen = 300;
  static constexpr std::size_t MaxLogsShare = 2500, MaxCharactersPerLogOnShare = 15000;

  // The book records what the main thread logs from the first call on, even when the game starts over.
  static std::shared_ptr<LogBook> OfThisProgram();

  void HandleLogMessage(const LogOrigin&, std::string_view text);
  void Clear();

  std::string OnScreenText() const;  // with markup, the oldest line first
  std::vector<std::string> ShareLines() const { return {shareLogQueue_.begin(), shareLogQueue_.end()}; }

  bool Changed = false;  // the reader resets it

private:
  struct Entry {
    std::string Time, Text;
    LogType Type;
  };

  std::deque<Entry> onScreenLogQueue_;
  std::deque<std::string> shareLogQueue_;
};

}
