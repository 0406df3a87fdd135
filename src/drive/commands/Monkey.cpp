// Plays without a plan while the server sometimes fails. In the end the home tab must be reachable.
#include <random>

#include "drive/Commands.h"
#include "drive/Play.h"
#include "mirel/services/session/ApplicationService.h"

namespace Drive {

namespace {

class Monkey {
public:
  // The dice start from the seed of the play, and the same seed gives the same series of rolls.
  explicit Monkey(Play& play) : play_(play), dice_(play.Seed) {}

  void Act();

private:
  void TapControl();
  void TapAnywhere();
  void Drag();
  void PressKey();
  void Back();
  void Pause();
  void SpoilServer();
  void MendServer();

  void Do(Operands words);
  // Gives 0 to limit - 1. The limit must not be 0, which is why TapControl looks for an empty list
  // before it rolls.
  int Below(std::size_t limit) { return int(dice_() % limit); }
  std::string OneOf(const std::vector<std::string>& words) { return words[Below(words.size())]; }
  std::string AnyPoint();

  Play& play_;
  std::mt19937 dice_;
};

void Monkey::Act() {
  // The shares must add up to 100, or some rolls would find no action or some actions would be
  // chosen less often than written.
  static constexpr std::pair<int, void (Monkey::*)()> percentages[] = {
      {45, &Monkey::TapControl}, {20, &Monkey::TapAnywhere}, {9, &Monkey::Drag},        {10, &Monkey::PressKey},
      {5, &Monkey::Back},        {2, &Monkey::Pause},        {2, &Monkey::SpoilServer}, {7, &Monkey::MendServer},
  };
  int roll = Below(100);
  // Takes away one share after another until the roll falls below zero. A roll of 70 becomes 25,
  // then 5, then -4, which chooses Drag.
  for (auto [share, action] : percentages) {
    roll -= share;
    if (roll >= 0) continue;
    (this->*action)();
    break;
  }
  // One time in eight the wait is 0 to 29 frames, otherwise 0 to 2, so many actions meet a screen
  // that is still moving.
  bool hesitates = Below(8) == 0;
  play_.Frames(Below(hesitates ? 30 : 3));
}

void Monkey::TapControl() {
  auto controls = Finder::Controls();
  if (controls.empty()) return TapAnywhere();
  auto& control = *controls[Below(controls.size())];
  Log::Info("monkey: tap {}", control.Path());
  play_.TapAt(Finder::PixelOf(control));
}

void Monkey::TapAnywhere() { Do({Below(20) == 0 ? "hold" : "tap", AnyPoint()}); }

void Monkey::Drag() {
  Operands words{"drag", AnyPoint(), AnyPoint()};
  if (Below(3) == 0) words.push_back(AnyPoint());
  Do(words);
}

void Monkey::PressKey() {
  if (Below(3) == 0) return Do({"key", OneOf({"Enter", "Backspace", "Space", "Tab", "Left", "Right", "Up", "Down"})});
  constexpr std::string_view signs = "abcdefghijklmnopqrstuvwxyz123456789";
  Do({"key", {signs[Below(signs.size())]}});
}

void Monkey::Back() { Do({"back"}); }

void Monkey::Pause() {
  // The clock moves between pause and resume, so the game finds on its return that time has
  // passed. "+1s" is listed twice and so comes up half the time.
  Do({"pause"});
  Do({"date", OneOf({"+1s", "+1s", "+40s", "+20m"})});
  Do({"resume"});
}

void Monkey::SpoilServer() {
  Do({"server", OneOf({"off", "slow", "hold", "fail", "cut", "garble", "empty", "mistype"})});
}

// Mending has 7 shares against the 2 of spoiling, so the server tends to recover before many
// failures pile up.
void Monkey::MendServer() { Do({"server", "on"}); }

void Monkey::Do(Operands words) {
  // Logged before the command runs, so the log names it even if it fails.
  Log::Info("monkey: {}", Joined(words));
  RunCommand(play_, std::move(words));
}

std::string Monkey::AnyPoint() {
  // Whole numbers from 0 to 99 with ".5" behind them give 0.5% to 99.5%, so a point is never right
  // on an edge.
  int x = Below(100), y = Below(100);
  return fmt::format("{}.5%,{}.5%", x, y);
}

void RunMonkey(Play& play, const Operands& words) {
  play.Allowed.push_back("The picture http");  // pictures fail to load while the server fails
  Monkey monkey(play);
  for (int left = NumberOf(words[0]); left > 0; left--) monkey.Act();
  // Must come before "home", which would otherwise have to succeed with whatever failure was left
  // on.
  RunCommand(play, {"server", "on"});
  // The developer's tools may have left an alert that can't be closed, or a damaged file.
  if (play.Program().Options.DeveloperTools) play.Service<ApplicationService>().ClearAllData(/*reset=*/true);
  RunCommand(play, {"home"});
}

const RegisterCommands Registered{{"monkey N", RunMonkey}};

}

}
