#pragma once
#include <source_location>

#include "pelto/Pelto.h"
#include "platform/task/Task.h"

namespace Pelto {

class IPauseListener {
public:
  virtual Task<> DidPause() = 0;
  virtual Task<> DidResume() = 0;

protected:
  ~IPauseListener() = default;
};

// Is told that the program ends or starts over, before anything is destroyed.
class IShutdownListener {
public:
  virtual void Shutdown() = 0;

protected:
  ~IShutdownListener() = default;
};

// While somebody holds this key, listeners aren't told of a pause, because the game itself has opened another program.
class SkipPauseKey {
public:
  explicit SkipPauseKey(std::source_location taken) : taken_(taken) {}
  ~SkipPauseKey();  // logs who took the key if it is dropped without Unskip

  void Unskip() { unskipped_ = true; }
  bool Holds() const { return !unskipped_; }

private:
  std::source_location taken_;
  bool unskipped_ = false;
};

}
