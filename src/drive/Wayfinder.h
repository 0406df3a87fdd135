#pragma once
#include <functional>
#include <map>
#include <string>

#include "drive/Driver.h"

namespace Drive {

// Finds its way as a player would: closes what it can, goes back, and then tries the buttons from the last one on.
class Wayfinder {
public:
  explicit Wayfinder(Driver& driver) : driver_(driver) {}

  // Presses buttons until the goal is reached, and stays reached for some seconds. Fails if it finds no way.
  void Reach(const std::string& goalName, const std::function<bool()>& isReached, double staysSeconds);

  // While this returns true, nothing is pressed, because the goal will be reached without it.
  std::function<bool()> MustWait = [] { return false; };
  std::vector<std::string> Preferred = {"Close", "Skip", "Try again"};

private:
  bool Stays(const std::function<bool()>& condition, double seconds);
  void TryNextWay();

  Driver& driver_;
  std::map<std::string, int> visits_;  // the number of visits, by what can be pressed
};

// True if the scene is the active one, and no alert, tutorial or blocker covers its middle.
bool IsUncovered(std::string_view scene);

}
