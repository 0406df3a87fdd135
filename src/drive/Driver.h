#pragma once
#include <filesystem>
#include <functional>
#include <iosfwd>
#include <string>
#include <vector>

#include "drive/Finder.h"
#include "mirel/app/Program.h"

namespace Drive {

// Plays the game from a script, one command a line. It waits for what it needs and stops at the first step that fails.
class Driver {
public:
  explicit Driver(Mirel::Program&);

  bool Play(std::istream& script);
  bool Do(const std::string& line);
  bool Shoot(const std::filesystem::path& png);  // when everything in it is sharp

  // Where the picture and the tree of a failed step go.
  std::filesystem::path Failures = ".";

  // Commands of others: the name, and what to do with the words behind it.
  using Action = std::function<bool(const std::vector<std::string>& words)>;
  void Add(std::string name, Action);
  // What a script can expect to be so: "expect accounts = 1"
  void AddValue(std::string name, std::function<std::string()> value) { Values[std::move(name)] = std::move(value); }

private:
  // Lets the game go on until the condition holds. False when it never does.
  bool WaitFor(const std::function<bool()>& condition);
  void Frames(int);

  bool Wait(const std::string& scene);
  bool Tap(const std::string& what, float seconds);
  bool Drag(const std::string& from, const std::string& to);
  bool Type(const std::string& text);
  bool Back();
  bool See(const std::string& text);
  bool Gone(const std::string& text);
  bool Pause(bool);
  bool Restart();
  bool Expect(const std::string& name, const std::string& value);

  Mirel::Program& Game;
  std::map<std::string, Action> Actions;
  std::map<std::string, std::function<std::string()>> Values;
};

}
