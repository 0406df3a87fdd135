#pragma once
#include <functional>
#include <string>

#include "pelto/text/TextKey.h"

namespace Pelto {

// A text for the player: a fixed text or the translation of a key.
struct Words : std::string {
  Words() = default;
  Words(const char* text) : std::string(text) {}
  Words(std::string text) : std::string(std::move(text)) {}
  Words(TextKey key) : std::string(Translate(key)), Key(key) {}

  TextKey Key{};  // unknown for a fixed text

  // Replaced when the texts are loaded.
  static inline std::function<std::string(TextKey)> Translate = [](TextKey key) { return NameOf(key); };
};

}
