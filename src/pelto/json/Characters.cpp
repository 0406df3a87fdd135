/*
 * Stores a single code point as a JSON string of one character, and a text as a list of such
 * strings instead of one string.
 */
#include "pelto/json/Characters.h"

#include "pelto/json/NodraSettings.h"
#include "platform/text/Utf.h"

namespace Pelto {

void CharacterForm::Write(const void* value, Json& node, const NodraSettings&) const {
  node = ToUtf8(*static_cast<const char32_t*>(value));
}

bool CharacterForm::Read(void* value, const Json& node, JsonReading& reading) const {
  auto text = node.is_string() ? ToCodePoints(node.get_ref<const std::string&>()) : std::u32string();
  // Counts code points, not bytes, so "€" passes although UTF-8 needs three bytes for it. A node
  // of another kind gave an empty text and fails too.
  if (text.size() != 1) return reading.Misfit(node, "a character");
  *static_cast<char32_t*>(value) = text[0];
  return true;
}

void CharactersForm::Write(const void* value, Json& node, const NodraSettings& settings) const {
  auto& text = *static_cast<const std::u32string*>(value);
  std::vector<char32_t> characters(text.begin(), text.end());
  FormOf<std::vector<char32_t>>.Write(&characters, node, settings);
}

bool CharactersForm::Read(void* value, const Json& node, JsonReading& reading) const {
  // Read into a separate list, so that a failure leaves the text as it was.
  std::vector<char32_t> characters;
  if (!FormOf<std::vector<char32_t>>.Read(&characters, node, reading)) return false;
  static_cast<std::u32string*>(value)->assign(characters.begin(), characters.end());
  return true;
}

}
