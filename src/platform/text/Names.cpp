/*
 * Reduces typed names to forms that can be compared. PlainName evens out case, blanks and special
 * letter forms; PlayerName builds on it and drops all but letters and digits. Both use the
 * invariant culture, so a name doesn't depend on the player's language.
 */
#include "platform/text/Names.h"

#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "platform/text/Text.h"
#include "platform/text/Utf.h"

namespace Platform {

std::string PlayerName(std::string_view typed) {
  auto name = ToCodePoints(PlainName(typed));
  std::erase_if(name, [](char32_t sign) { return !IsLetter(sign) && !IsDigit(sign); });
  return ToUtf8(name);
}

std::string PlainName(std::string_view typed) {
  std::string name;
  for (char32_t letter : ToCodePoints(Culture::Invariant().Lower(typed))) {
    if (letter == U'ı') letter = U'i';
    if (letter == U'ς') letter = U'σ';  // ς is the form of σ at the end of a word
    // Tabs and other blanks become spaces, which the trimming below looks for. Several blanks
    // inside a name stay several.
    name += IsBlank(ToUtf8(letter)) ? " " : ToUtf8(letter);
  }
  name.erase(0, name.find_first_not_of(' '));
  return name.substr(0, name.find_last_not_of(' ') + 1);
}

std::string ShownName(std::string_view plain) {
  auto letters = ToCodePoints(plain);
  for (std::size_t i = 0; i < letters.size(); i++)
    if (i == 0 || letters[i - 1] == U' ') letters[i] = Culture::Invariant().Upper(letters[i]);
  return ToUtf8(letters);
}

}
