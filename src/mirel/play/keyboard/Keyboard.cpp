/*
 * Lays out the on-screen keyboard for a language. The constructor picks a table of letter rows,
 * turns each letter into a key of a centred row, puts the special keys beside the last row and
 * then widens the touch spans at the ends of the rows. Spans are parts of the keyboard's width, so
 * nothing here depends on its size on the screen.
 */
#include "mirel/play/keyboard/Keyboard.h"

#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::Play {

namespace {

struct KeyboardLayout {
  std::array<std::string_view, Keyboard::RowCount> Rows;
  int LastRowSizeModifier = 0;  // makes the keys of the last row as narrow as if the first row had this many more
};

constexpr KeyboardLayout Qwerty{{"QWERTYUIOP", "ASDFGHJKL", "ZXCVBNM"}};
constexpr KeyboardLayout Qwertz{{"QWERTZUIOP", "ASDFGHJKL", "YXCVBNM"}};
constexpr KeyboardLayout Azerty{{"AZERTYUIOP", "QSDFGHJKLM", "WXCVBN"}};
constexpr KeyboardLayout Spanish{{"QWERTYUIOP", "ASDFGHJKLÑ", "ZXCVBNM"}};
constexpr KeyboardLayout Turkish{{"QWERTYUIOPĞÜ", "ASDFGHJKLŞİ", "ZXCVBNMÖÇ"}};
// The last row has 9 letters and the first 11. At 1/12 each the 9 keys leave 0.125 free on either
// side, while at 1/11 only 0.09 would be left for a special key.
constexpr KeyboardLayout CyrillicRussian{{"ЙЦУКЕНГШЩЗХ", "ФЫВАПРОЛДЖЭ", "ЯЧСМИТЬБЮ"}, 1};

constexpr float SpecialKeyWidth = 1.5f;  // in keys of the first row

const KeyboardLayout& FromLanguage(std::string_view language, std::string_view country) {
  static constexpr std::pair<std::string_view, const KeyboardLayout*> layouts[] = {
      {"en", &Qwerty}, {"it", &Qwerty},  {"pt", &Qwerty},  {"nl", &Qwerty},          {"de", &Qwertz},
      {"fr", &Azerty}, {"es", &Spanish}, {"tr", &Turkish}, {"ru", &CyrillicRussian},
  };
  // This must come before the table, where "fr" leads to Azerty for every country.
  if (language == "fr" && country == "ca") return Qwerty;
  for (auto [code, layout] : layouts)
    if (code == language) return *layout;
  throw std::invalid_argument(fmt::format("Invalid language code: '{}'", language));
}

// Letters are counted as characters, not bytes, since "Ñ" takes two bytes in UTF-8. Nine keys of
// width 0.1 start at (1 - 0.9) / 2 = 0.05.
void AddRow(std::vector<Keycap>& keys, int row, const Letters& letters, float keyWidth) {
  float left = (1 - keyWidth * float(letters.Count())) / 2;
  for (char32_t letter : letters) {
    Keycap::Span span{left, left + keyWidth};
    keys.push_back({.Char = ToUtf8(letter), .Row = row, .Face = span, .Touch = span});
    left = span.Right;
  }
}

// The ends are found by position, because a special key comes last in the list even if it stands
// on the left. The row must have a key.
void StretchToEdges(std::vector<Keycap>& keys, int row) {
  auto inRow = keys | std::views::filter([row](const Keycap& key) { return key.Row == row; });
  auto byPlace = [](const Keycap& key) { return key.Face.Left; };
  std::ranges::min_element(inRow, {}, byPlace)->Touch.Left = 0;
  std::ranges::max_element(inRow, {}, byPlace)->Touch.Right = 1;
}

}

Keyboard::Keyboard(std::string languageCode, std::string countryCode, KeyboardType type)
    : LanguageCode(std::move(languageCode)), CountryCode(std::move(countryCode)) {
  auto& layout = FromLanguage(LanguageCode, CountryCode);
  int columns = Letters(layout.Rows[0]).Count();
  for (int row = 0; row < RowCount; row++) {
    int modifier = row == RowCount - 1 ? layout.LastRowSizeModifier : 0;
    AddRow(Keys, row, layout.Rows[row], 1 / float(columns + modifier));
  }
  // The special keys need the finished last row, and the stretching needs the special keys, which
  // may be the new ends of that row.
  CreateSpecialKeys(type, SpecialKeyWidth / float(columns));
  for (int row = 0; row < RowCount; row++) StretchToEdges(Keys, row);
}

void Keyboard::CreateSpecialKeys(KeyboardType type, float width) {
  using enum KeyboardType;
  if (type == Unknown) throw std::logic_error("keyboardTypeinvalido");
  if (type == Rungle || type == Cryptogram) return;

  // Keys.back() is still the last letter here. In Russian a special key would be 1.5 / 11 = 0.136
  // wide, but only 0.125 is free, so it shrinks to that.
  width = std::min(width, 1 - Keys.back().Face.Right);
  Keycap::Span left{0, width}, right{1 - width, 1};
  Keys.push_back({"\b", KeycapType::Backspace, RowCount - 1, right, right});
  if (type == Crosswords) Keys.push_back({"\t", KeycapType::ChangeCifraOrientation, RowCount - 1, left, left});
}

std::vector<std::string> Keyboard::Alphabet() const {
  std::vector<std::string> letters;
  for (auto& key : Keys)
    if (key.IsLetter()) letters.push_back(key.Char);
  return letters;
}

std::string Keyboard::ToString() const { return fmt::format("Keyboard {} {}", LanguageCode, CountryCode); }

}
