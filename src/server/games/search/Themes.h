#pragma once
#include <filesystem>
#include <vector>

#include "platform/text/Letters.h"
#include "server/Server.h"

namespace Server::Search {

struct Theme {
  std::string Title;
  std::vector<Letters> Words;          // as they are typed
  std::map<Letters, Letters> ShownAs;  // the same with their accents
};

// A language's themes, and the rude words that no grid may spell by accident. All words are in capitals.
struct Themes {
  static constexpr std::string_view File = "search.txt";

  explicit Themes(const std::filesystem::path& languageFolder);

  std::vector<Theme> All;
  std::vector<Letters> Blocked;
};

}
