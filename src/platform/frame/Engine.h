#pragma once
#include "platform/frame/Clock.h"
#include "platform/frame/WaitList.h"
#include "platform/frame/Workers.h"
#include "platform/object/Stage.h"

namespace Platform {

// One running program: its time, its tree, and all that waits. There is one at a time; a restart makes a new one.
class Engine {
public:
  Engine();
  ~Engine();

  static Engine& Current();
  static bool Exists();
  // Ends the sleep of an idle program. From any thread.
  static void Wake();

  // Everything that happens between two pictures.
  void Frame(float seconds);

  Clock Time;
  WaitList Waits;
  Workers Background;
  Stage Tree;
};

}
