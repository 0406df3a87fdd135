#pragma once
#include <filesystem>
#include <string_view>
#include <vector>

#include "platform/text/Letters.h"
#include "server/Server.h"

namespace Server {

// All words that a player may type. The build makes this file, and the game reads the same one.
class Dictionary {
public:
  explicit Dictionary(const std::filesystem::path& languageFolder);
  Dictionary(const Dictionary&) = delete;

  // Returns the word as it is typed on the game's keyboard, or nothing if the dictionary lacks it.
  std::optional<Letters> Typed(const std::string& shown) const;
  std::vector<Letters> TypedWords(int length) const;  // sorted and without repetitions

private:
  std::string text_;
  std::vector<std::string_view> lines_;  // each line is "shown;typed"; they are sorted by the first word
};

}
