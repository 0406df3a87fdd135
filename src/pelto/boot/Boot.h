#pragma once
#include <map>
#include <memory>
#include <vector>

#include "pelto/boot/BootObject.h"

namespace Pelto {

enum class BootState { Unknown, NotStarted, Launch, PreConsent, PosConsent, Completed };

// Shows the boot's progress to the player. The boot waits for each of these tasks before it goes on.
class IBootListener {
public:
  virtual Task<> OnBootableStarted(const BootObject&, BootState) = 0;
  virtual Task<> OnBootableCompleted(const BootObject&, BootState, bool success, int bootProgress) = 0;
  virtual void OnBootFinished(const std::vector<const BootObject*>& all, TimeSpan elapsed) = 0;
  virtual Task<> OnBootError(const ServiceResponse<>&, BootState) = 0;  // the step is tried again when this ends
  virtual void OnBootFatalError(const BootObject&, std::exception_ptr) = 0;

protected:
  ~IBootListener() = default;
};

// If a step fails, it is tried again. The boot ends if a step throws or the server is closed.
class Boot {
public:
  void Add(BootState phase, std::unique_ptr<BootObject>);  // parallel steps are started last

  // Runs one phase. The phases must be run in order. The task never completes if a step throws or the server is closed.
  Task<> Start(BootState phase, IBootListener& listener) {
    listener_ = &listener;
    return Run(phase);
  }

  bool Finished() const { return State == BootState::Completed; }
  bool IsServiceParallel(std::string_view className) const;  // true if the service's step may still be running
  std::vector<const BootObject*> AllBootObjects() const;
  int Progress() const;  // percent
  // Returns the progress in percent at which each step began. Only for a finished boot.
  std::vector<std::pair<std::string, int>> GetBootPercentages() const;

  BootState State = BootState::NotStarted;
  Stopwatch TotalBootTime;  // without the time in which the player had to decide something

private:
  void CheckOrder(BootState phase) const;
  Task<> Run(BootState phase);
  Task<> Complete(BootObject*);
  Task<bool> Try(BootObject*);
  void LogBootTime() const;

  IBootListener* listener_ = nullptr;
  std::map<BootState, std::vector<std::unique_ptr<BootObject>>> phases_;
  int completedBootObjects_ = 0;
  Stopwatch totalTimeNotExecutingAnyBootObject_;
};

}
