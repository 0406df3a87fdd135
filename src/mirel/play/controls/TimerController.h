#pragma once
#include "mirel/services/Mirel.h"
#include "platform/object/Component.h"
#include "platform/object/Signal.h"
#include "platform/time/TimeSpan.h"

namespace Mirel::Play {

// Measures the playing time.
class TimerController : public Component {
public:
  void Init(TimeSpan elapsed);
  void StartTimer();
  void Pause();  // one Resume ends any number of pauses
  void Resume();

  bool Running() const { return started_ && !stopped_; }
  TimeSpan GetPuzzleDuration() const { return TimeSpan::FromSeconds(Elapsed()); }

  Signal<> TimePassed;  // emitted in each frame of play

private:
  void EachFrame() override;
  double Elapsed() const;
  void Set(bool started, bool stopped);

  double elapsed_ = 0;  // the seconds played before `since_`
  double since_ = 0;    // the game time of the last start
  bool started_ = false, stopped_ = false;
};

}
