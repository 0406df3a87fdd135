#pragma once
#include <filesystem>
#include <map>
#include <vector>

#include "server/Server.h"

namespace Server::SecretWord {

// A theme and its members. A member's key is its name as it is typed: small letters and blanks.
struct Category {
  std::string Title;
  std::map<std::string, std::string> Members;    // the names that are shown, by key
  std::map<std::string, std::string> Spellings;  // keys, by their other spellings
  std::vector<std::string> Secrets;              // the keys of the familiar members
};

// A language's categories.
struct Categories {
  static constexpr std::string_view File = "secretword.txt";

  explicit Categories(const std::filesystem::path& languageFolder);

  std::vector<Category> All;
};

}
