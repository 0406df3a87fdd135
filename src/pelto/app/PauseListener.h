#pragma once
#include <memory>
#include <source_location>

#include "pelto/Pelto.h"
#include "platform/task/Task.h"

namespace Pelto {

// Hears when the player looks at another program, and when he is back.
class IPauseListener {
public:
  virtual Task<> DidPause() = 0;
  virtual Task<> DidResume() = 0;

protected:
  ~IPauseListener() = default;
};

// Hears that the program ends or starts over, while everything is still there.
class IShutdownListener {
public:
  virtual void Shutdown() = 0;

protected:
  ~IShutdownListener() = default;
};

// While somebody holds one, nobody is told of pauses: the game itself sent the player away, and he comes back to the
// same place.
class SkipPauseKey {
public:
  explicit SkipPauseKey(std::source_location taken) : taken_(taken) {}
  ~SkipPauseKey();  // whoever drops it without Unskip is named in the log

  void Unskip() { unskipped_ = true; }
  bool Holds() const { return !unskipped_; }

private:
  std::source_location taken_;
  bool unskipped_ = false;
};

}
