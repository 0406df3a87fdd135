#pragma once

union SDL_Event;

namespace Platform {

class Engine;

// Runs an engine in its window: people's doings in, pictures out, asleep when there is nothing to do.
class MainLoop {
public:
  explicit MainLoop(Engine&);

  void Run();  // until the window is closed or somebody quits
  static void Quit();

  int FrameRate = 60;

private:
  bool Wait(double since);
  void Handle(const SDL_Event&);

  Engine& Runs;
  bool Over = false;
};

}
