#pragma once
#include <filesystem>
#include <functional>
#include <string>
#include <vector>

#include "drive/Finder.h"
#include "platform/input/Keys.h"

namespace Drive {

// Acts as a player: looks for things on the screen and presses them, or throws `StepFailed`.
// All times are game time, which runs as fast as the machine allows.
class Driver {
public:
  static constexpr int FramesPerSecond = 30;
  static constexpr double Patience = 45;  // the longest wait for anything, in seconds

  void Frames(int count);
  void Seconds(double seconds) { Frames(int(seconds * FramesPerSecond)); }
  // Returns false if the condition doesn't hold in time.
  [[nodiscard]] bool WaitFor(const std::function<bool()>& condition, double seconds = Patience);
  void WaitForScene(const std::string& name);

  // Waits until a press would reach the target, and returns its pixel. A target in a list is scrolled into view. `what`
  // is a name for `Finder`, or a point of the window such as "50%,10%", measured from the top left corner.
  Vec2 Aim(const std::string& what);
  Vec2 Aim(Node&);

  void Tap(const std::string& what) { TapAt(Aim(what)); }
  void Tap(Node& node) { TapAt(Aim(node)); }
  void TapAt(Vec2 pixel, double heldSeconds = 0);  // fails while a text on the screen is cut off
  void Drag(const std::vector<std::string>& path);
  void DragAlong(const std::vector<Vec2>& pixels);

  void Type(const std::string& text);  // types letter by letter, and waits before each until the game takes keys
  void PressKey(Key);                  // doesn't wait until the game takes keys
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
