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

// `player` has the form of `PlayerName`. Without a name this is `data` itself.
std::filesystem::path PlayerFolder(const std::filesystem::path& data, const std::string& player);

}
