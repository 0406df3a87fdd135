#pragma once
#include <filesystem>
#include <string>
#include <string_view>

namespace Platform {

struct ProgramFolders {
  // `data` is a folder that the player has chosen. It replaces the program's usual data folder.
  static ProgramFolders Find(std::string_view program, const std::filesystem::path& data = {});

  // The folder may begin with "~/" or "$HOME/", because no shell replaces these in `--data=~/games`.
  static std::filesystem::path Typed(std::string_view folder);

  static std::filesystem::path Program();  // the folder of the program itself

  std::filesystem::path Assets, Data;
};

// Without a name this is `data` itself. Throws if the name has other characters than letters and digits.
std::filesystem::path PlayerFolder(const std::filesystem::path& data, const std::string& player);
std::string PlayerName(std::string_view typed);  // leaves out what such a name can't have

}
