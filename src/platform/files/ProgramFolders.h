#pragma once
#include <filesystem>
#include <string>
#include <string_view>

namespace Platform {

// Where a program finds what ships with it, and where it keeps what belongs to its players.
struct ProgramFolders {
  // `data` is a folder that the player chose, in place of the usual one of this program.
  static ProgramFolders Find(std::string_view program, const std::filesystem::path& data = {});

  // A folder that somebody typed. No shell replaces the ~ in `--data=~/games`, nor $HOME in a desktop's starter.
  static std::filesystem::path Typed(std::string_view folder);

  static std::filesystem::path Program();  // where the program itself lies

  std::filesystem::path Assets, Data;
};

// Where one of the players of a data folder keeps what is his alone. The first one has no name, and keeps it in the
// data folder itself. Raises an error for a name that has more than letters and digits.
std::filesystem::path PlayerFolder(const std::filesystem::path& data, const std::string& player);

}
