#pragma once
#include <filesystem>
#include <span>
#include <string_view>

namespace Platform {

// Where a program finds what ships with it, and where it keeps what belongs to the player.
struct ProgramFolders {
  // `--data DIR` among the arguments names another place for the player's things than the usual one of this program.
  static ProgramFolders Find(std::string_view program, std::span<const char* const> arguments = {});

  // A folder that somebody typed. No shell replaces the ~ in `--data=~/games`, nor $HOME in a desktop's starter.
  static std::filesystem::path Typed(std::string_view folder);

  static std::filesystem::path Program();  // where the program itself lies

  std::filesystem::path Assets, Data;
};

}
