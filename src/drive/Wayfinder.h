#pragma once
#include <functional>
#include <map>
#include <string>

#include "drive/Driver.h"

namespace Drive {

// Gets through screens and dialogs that it doesn't know, as a player would: it looks for a way to close them, goes
// back, and then tries their buttons from the last one up. Where it has been before, it tries the next thing.
class Wayfinder {
public:
  explicit Wayfinder(Driver& driver) : driver_(driver) {}

  // Presses its way on until the goal is reached and stays so for a while. Fails if it finds no way.
  void Reach(const std::string& goalName, const std::function<bool()>& isReached, double staysSeconds);

  // Where this holds, nothing is pressed: the goal will come by itself.
  std::function<bool()> MustWait = [] { return false; };
  // Pressed first wherever they are offered.
  std::vector<std::string> Preferred = {"Close", "Skip", "Try again"};

private:
  bool Stays(const std::function<bool()>& condition, double seconds);
  void TryNextWay();

  Driver& driver_;
  std::map<std::string, int> visits_;  // by what can be pressed there
};

// The scene is the active one, and no alert, tutorial or blocker lies over its middle.
bool IsUncovered(std::string_view scene);

}
