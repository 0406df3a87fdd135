#pragma once
#include <functional>

#include "tests/platform/TemporaryFolder.h"
#include "tests/program/Picture.h"
#include "tests/program/Process.h"

namespace Outside {

using Platform::TemporaryFolder;

// The real program, started as a player starts it, on a display of its own that nobody sees. Whatever it keeps goes
// below `home`: games with the same home are those of one player, also at the same time.
//
//   Game game(home, {"--log"});
//   game.WaitForScreen("Consent");
//   game.Click({300, 1005}, "home", [&] { return game.HasLoaded("Tab"); });
//
// The environment variable MIREL names another program than the one that was just built.
class Game {
public:
  explicit Game(const TemporaryFolder& home, Process::Words arguments = {}, const std::string& program = PROGRAM);

  using Condition = std::function<bool()>;

  // Waits for as long as it takes. Fails when the game has ended, and after some minutes.
  void WaitFor(const std::string& what, const Condition&);
  void WaitForScreen(const std::string& name);  // only with --log
  int WaitForEnd();                             // returns the exit code
  int WaitForRefusal(const std::string& why);   // to start. Leaves the window that says so by Escape

  // In the window, which is 600 × 1080. A press that the game wasn't ready for is repeated.
  void Click(Spot, const std::string& what, const Condition& until);
  void Press(const std::string& key, const std::string& what, const Condition& until);
  void Hold(const std::string& key);   // until it has repeated three times
  void Type(const std::string& text);  // a line break is Enter
  void CloseWindow();                  // as its title bar does
  void Kill();

  bool HasLoaded(const std::string& screen) const;  // only with --log
  bool Shows(Spot, unsigned color) const;
  int CountShapes(Spot from, Spot to, unsigned color) const;  // see Picture
  std::string Output() const, Errors() const;

private:
  void StartDisplay();
  Picture Look() const;
  void Do(const std::string& xdotool) const;
  void Repeat(const std::string& xdotool, const std::string& what, const Condition& until);
  void Fail(const std::string& what) const;

  TemporaryFolder folder_;
  std::string display_;
  std::optional<Process> screen_, program_;
};

}
