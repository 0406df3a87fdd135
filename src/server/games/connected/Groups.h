#pragma once
#include <filesystem>
#include <set>
#include <string>
#include <vector>

#include "server/Server.h"

namespace Server::Connected {

constexpr int GroupSize = 4;

enum class Level { Plain = 1, Meaning, Sideways, Wordplay };

struct Group {
  bool Fits(const std::string& word) const { return Fitting.contains(word); }

  Connected::Level Level{};
  int Family = 0;  // two groups with the same number are never in the same puzzle
  std::string Theme;
  std::vector<std::string> Words;  // in capitals; a puzzle shows four of them
  std::set<std::string> Fitting;   // `Words`, and the words of other groups that would also fit this one
};

class Groups {
public:
  static constexpr std::string_view File = "connected.txt";

  explicit Groups(const std::filesystem::path& languageFolder);

  std::vector<const Group*> Between(Level lowest, Level highest) const;

  std::vector<Group> All;
};

}
