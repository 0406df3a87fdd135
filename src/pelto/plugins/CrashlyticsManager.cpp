/*
 * Carries log lines from the logger to the crash reports. A Relay stays registered with the logger
 * and points to the current manager, whose Take shortens each line and then sends, holds or drops
 * it by state. Settle makes that choice and replays the held lines, all under one mutex because
 * lines may come from several threads.
 */
#include "pelto/plugins/CrashlyticsManager.h"

#include "pelto/plugins/FirebaseManager.h"
#include "platform/text/Utf.h"
#include "platform/time/WallClock.h"

namespace Pelto {

namespace {

// The logger keeps its sinks until the program ends, which is longer than a run of the game.
class Relay : public ILoggerSink {
public:
  void I(const std::string& log) override {
    if (auto sink = Target.load().lock()) sink->I(log);
  }
  void E(const std::string& log) override {
    if (auto sink = Target.load().lock()) sink->E(log);
  }

  std::atomic<std::weak_ptr<ILoggerSink>> Target;
};

}

std::shared_ptr<CrashlyticsManager> CrashlyticsManager::Following(FirebaseManager& manager) {
  auto crashes = std::make_shared<CrashlyticsManager>();
  manager.OnSettled.Subscribe(*crashes, [&self = *crashes, &manager] { self.Settle(manager); });
  return crashes;
}

void CrashlyticsManager::ListenTo(Logger& logger) {
  if (!logger.GetLoggerSink<Relay>()) logger.RegisterLoggerSink(std::make_shared<Relay>());
  // The pointer shares ownership with this object but points to its ILoggerSink part. Being weak,
  // it doesn't keep a finished run's manager alive; the relay then ignores the lines.
  logger.GetLoggerSink<Relay>()->Target =
      std::weak_ptr<ILoggerSink>(std::shared_ptr<ILoggerSink>(shared_from_this(), this));
}

std::string CrashlyticsManager::TruncateString(const std::string& text) {
  constexpr int Limit = 1500;
  const std::string mark = "[...]";
  // A text of 1499 units stays whole. From 1500 on, it is cut to 1495 units and the mark's 5 bring
  // it back to 1500.
  return Utf16Length(text) < Limit ? text : CutToUtf16(text, Limit - int(mark.size())) + mark;
}

void CrashlyticsManager::Take(const std::string& log, bool isError) {
  auto text = TruncateString(log);
  std::lock_guard lock(mutex_);
  if (state_ == State::Enabled) Send(text, isError);
  if (state_ == State::Holding) held_.Add({WallClock::UtcNow(), std::move(text), isError});
}

void CrashlyticsManager::Send(const std::string& text, bool isError) {
  reports_->AddBreadcrumb(text);
  if (isError) reports_->AddError(text);
}

void CrashlyticsManager::Settle(const FirebaseManager& manager) {
  std::lock_guard lock(mutex_);
  state_ = manager.IsUsable() ? State::Enabled : State::Dropping;
  auto held = std::exchange(held_, {});
  if (state_ == State::Dropping) return;

  reports_->SetUserId(manager.UserId());
  // Held lines carry their original time because they are sent later. The lock makes new lines
  // wait until these are through.
  for (const auto& line : held) Send(line.Time.ToString("O") + " " + line.Text, line.IsError);
}

}
