#pragma once
#include <filesystem>
#include <string_view>
#include <vector>

#include "platform/text/Letters.h"
#include "server/Server.h"

namespace Server {

// Every word that a player may type: the same file that the game reads, made by the build.
class Dictionary {
public:
  explicit Dictionary(const std::filesystem::path& languageFolder);
  Dictionary(const Dictionary&) = delete;

  // The word as it is typed on the game's keyboard. None if the dictionary lacks it.
  std::optional<Letters> Typed(const std::string& shown) const;
  std::vector<Letters> TypedWords(int length) const;  // sorted, each once

private:
  std::string text_;
  std::vector<std::string_view> lines_;  // "shown;typed" within the text, sorted by the word as it is shown
};

}
