#pragma once
#include <filesystem>
#include <map>
#include <vector>

#include "server/Server.h"

namespace Server::SecretWord {

// A theme and its members. The key of a member is its name as a player types it, in small letters and blanks.
struct Category {
  std::string Title;
  std::map<std::string, std::string> Members;    // the names that the player sees, by their keys
  std::map<std::string, std::string> Spellings;  // the keys, by other spellings of the same names
  std::vector<std::string> Secrets;              // the keys of the familiar members
};

struct Categories {
  static constexpr std::string_view File = "secretword.txt";

  explicit Categories(const std::filesystem::path& languageFolder);

  std::vector<Category> All;
};

}
