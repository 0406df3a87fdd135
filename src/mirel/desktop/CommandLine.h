#pragma once
#include <filesystem>
#include <optional>
#include <span>
#include <string>

namespace Mirel::Desktop {

// What the player asks for at the start, besides the data folder, which ProgramFolders finds.
struct CommandLine {
  static const char* const Help;

  // The arguments come without the program's name. Raises an error for any that the game doesn't know, and
  // for a second folder of the same kind.
  explicit CommandLine(std::span<const char* const> arguments);

  std::optional<std::filesystem::path> Host;  // the folder of another game, whose server this one is to use
  std::string Link;
  bool LogsEverything = false, AsksForHelp = false;
};

}
