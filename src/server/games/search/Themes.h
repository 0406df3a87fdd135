#pragma once
#include <filesystem>
#include <vector>

#include "platform/text/Letters.h"
#include "server/Server.h"

namespace Server::Search {

struct Theme {
  std::string Title;
  std::vector<Letters> Words;          // as a player types them
  std::map<Letters, Letters> ShownAs;  // the same words with their accents
  std::vector<Letters> NeverHidden;    // other words that a player may look for; they must not appear by accident
};

// The themes of a language, and the rude words that must not appear in a grid by accident. All words are in capitals.
struct Themes {
  static constexpr std::string_view File = "search.txt";

  explicit Themes(const std::filesystem::path& languageFolder);

  std::vector<Theme> All;
  std::vector<Letters> Blocked;
};

}
