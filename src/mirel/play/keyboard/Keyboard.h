#pragma once
#include <string>
#include <vector>

#include "mirel/services/Mirel.h"

namespace Mirel::Play {

enum class KeyboardType { Unknown, Crosswords, Rungle, Password, Tangle, SecretWord, Cryptogram, Consensus, WordChain };
enum class KeycapType { Default, Backspace, ChangeCifraOrientation };

struct Keycap {
  // A part of the keyboard's width: 0 is its left edge, 1 its right.
  struct Span {
    float Left = 0, Right = 0;
  };

  bool IsLetter() const { return Type == KeycapType::Default; }

  std::string Char;  // a capital letter, "\b" or "\t"
  KeycapType Type{};
  int Row = 0;  // counted from the top
  Span Face;
  Span Touch;           // reaches the keyboard's edge at the ends of a row
  bool Enabled = true;  // a disabled key looks the same, and takes no presses
};

class Keyboard {
public:
  static constexpr int RowCount = 3;

  Keyboard(std::string languageCode, std::string countryCode, KeyboardType);

  std::vector<std::string> Alphabet() const;  // row by row
  std::string ToString() const;

  std::string LanguageCode, CountryCode;
  std::vector<Keycap> Keys;  // the letters row by row, then the special keys

private:
  void CreateSpecialKeys(KeyboardType, float width);
};

}
