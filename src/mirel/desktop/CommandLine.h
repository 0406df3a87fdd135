#pragma once
#include <filesystem>
#include <span>
#include <string>

namespace Mirel::Desktop {

struct CommandLine {
  static const char* const Help;

  // `arguments` doesn't include the program's name. Throws for an unknown argument, and for one that is given twice.
  explicit CommandLine(std::span<const char* const> arguments);

  std::filesystem::path Data;  // empty for the usual folder
  std::string Player, Link;
  bool LogsEverything = false, AsksForHelp = false;
};

}
