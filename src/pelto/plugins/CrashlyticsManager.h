#pragma once
#include <map>

#include "pelto/log/Logger.h"
#include "pelto/service/PluginManagers.h"
#include "platform/device/CrashReports.h"
#include "platform/object/Object.h"
#include "platform/time/DateTime.h"

namespace Pelto {

class FirebaseManager;

// Adds the lines of the log to the crash reports. They are kept until the FirebaseManager has settled.
class CrashlyticsManager : public Object, public IPluginManager, public ILoggerSink {
public:
  static std::shared_ptr<CrashlyticsManager> Following(FirebaseManager&);

  bool Supported() const override { return true; }
  void ListenTo(Logger&);  // replaces the manager of an earlier run
  void I(const std::string& log) override { Take(log, /*isError=*/false); }
  void E(const std::string& log) override { Take(log, /*isError=*/true); }

  // Keys are passed on at once.
  void SetCustomKey(const std::string& key, std::string value) { reports_->SetCustomKey(key, std::move(value)); }
  void SetAllCustomKeys(const std::map<std::string, std::string>& keys) {
    for (auto& [key, value] : keys) SetCustomKey(key, value);
  }

  static std::string TruncateString(const std::string&);  // to 1500 UTF-16 units

private:
  enum class State { Holding, Enabled, Dropping };
  struct Line {
    DateTime Time;
    std::string Text;
    bool IsError = false;
  };

  void Take(const std::string& log, bool isError);
  void Send(const std::string& text, bool isError);
  void Settle(const FirebaseManager&);

  const std::shared_ptr<CrashReports> reports_ = CrashReports::Current();
  std::mutex mutex_;
  State state_ = State::Holding;
  Journal<Line> held_;
};

}
