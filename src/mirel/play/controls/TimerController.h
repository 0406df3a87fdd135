#pragma once
#include "mirel/services/Mirel.h"
#include "platform/object/Component.h"
#include "platform/object/Signal.h"
#include "platform/time/TimeSpan.h"

namespace Mirel::Play {

// The time played. It wakes the program once a second and needs no frames in between.
class TimerController : public Component {
public:
  void Init(TimeSpan elapsed);
  void StartTimer();
  void Pause();  // doesn't nest: one Resume undoes any number of these
  void Resume();

  bool Running() const { return started_ && !stopped_; }
  TimeSpan GetPuzzleDuration() const { return TimeSpan::FromSeconds(Elapsed()); }

  Signal<> TimePassed;  // after each second of play

private:
  double Elapsed() const;
  void Set(bool started, bool stopped);
  Task<> Tick(int run);

  double elapsed_ = 0;  // seconds, up to `since_`
  double since_ = 0;    // game time
  bool started_ = false, stopped_ = false;
  int run_ = 0;  // counts starts and stops; a Tick of an earlier run ends
};

}
