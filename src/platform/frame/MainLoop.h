#pragma once

union SDL_Event;

namespace Platform {

class Engine;

// Runs an engine in its window: forwards input events, presents pictures, and sleeps while the engine is idle.
class MainLoop {
public:
  explicit MainLoop(Engine&);

  void Run();  // returns when the window is closed or Quit is called
  static void Quit();

  int FrameRate = 60;

private:
  bool Wait(double since);
  void WaitForFrame(double due);
  void Handle(const SDL_Event&);

  Engine& engine_;
  bool keyRepeats_ = false;  // whether the last key press was a repeat; the event with its text comes next
};

}
