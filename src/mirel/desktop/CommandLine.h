#pragma once
#include <filesystem>
#include <span>
#include <string>

namespace Mirel::Desktop {

// The options with which the player starts the game.
struct CommandLine {
  static const char* const Help;

  // `arguments` doesn't include the program's name. Throws for an unknown argument, and for one that is given twice.
  explicit CommandLine(std::span<const char* const> arguments);

  std::filesystem::path Data;  // empty if the usual folder is to be used
  std::string Player, Link;
  bool LogsEverything = false, AsksForHelp = false;
};

}
