#pragma once
#include <filesystem>
#include <span>
#include <string>

namespace Mirel::Desktop {

// What the player asks for at the start.
struct CommandLine {
  static const char* const Help;

  // The arguments come without the program's name. Raises an error for any that the game doesn't know, and
  // for one that is given twice.
  explicit CommandLine(std::span<const char* const> arguments);

  std::filesystem::path Data;  // empty for the usual folder
  std::string Player, Link;
  bool LogsEverything = false, AsksForHelp = false;
};

}
