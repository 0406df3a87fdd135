#pragma once
#include <filesystem>
#include <functional>
#include <string>
#include <vector>

#include "drive/Finder.h"
#include "platform/input/Keys.h"

namespace Drive {

// The player's eyes and hands, and the clock of the engine that runs. Whatever can't be done raises `StepFailed`.
//
// All times are game time, which runs as fast as the machine allows. Nothing is drawn unless somebody looks.
class Driver {
public:
  static constexpr int FramesPerSecond = 30;
  static constexpr double Patience = 45;  // how long to wait for anything, in seconds

  void Frames(int count);
  void Seconds(double seconds) { Frames(int(seconds * FramesPerSecond)); }
  // Lets the game go on until the condition holds. False if it doesn't in time.
  [[nodiscard]] bool WaitFor(const std::function<bool()>& condition, double seconds = Patience);
  void WaitForScene(const std::string& name);

  // Waits until the target stands still and a press would reach it, and returns its pixel. A list is scrolled to it.
  // Besides the names of `Finder`, "50%,10%" is a point of the window, from its top left corner.
  Vec2 Aim(const std::string& what);
  Vec2 Aim(Node&);

  void Tap(const std::string& what) { TapAt(Aim(what)); }
  void Tap(Node& node) { TapAt(Aim(node)); }
  void TapAt(Vec2 pixel, double heldSeconds = 0);  // fails while a text on the screen has no room
  void Drag(const std::vector<std::string>& path);
  void DragAlong(const std::vector<Vec2>& pixels);

  void Type(const std::string& text);  // a letter at a time, each when somebody listens
  void PressKey(Key);                  // whether or not anybody listens
  void PressKey(const std::string& sign);
  void Back();
  void SetPaused(bool);

  void Shoot(const std::filesystem::path& png);

  bool DrawsEveryFrame = false;
  std::function<void()> BeforeFrame, AfterFrame;
  std::function<void(Vec2 pixel)> BeforePress;

private:
  void Frame();
  Vec2 AimAtAny(const std::function<std::vector<Node*>()>& candidates, const std::string& name);
  void ScrollTowards(const Node&);

  double lastBack_ = -1;
};

}
