/*
 * Colours the keys of the letters that the puzzle knows about by their best mark; other keys, and
 * letters without a key, are left alone.
 */
#include "mirel/games/password/PasswordKeyboard.h"

#include "mirel/play/keyboard/KeyboardController.h"
#include "platform/text/Utf.h"

namespace Mirel::Password {

void UpdateKeyBoardLetters(Play::KeyboardController& keyboard, const PasswordPuzzle& puzzle) {
  using enum Play::KeyColor;
  constexpr Play::KeyColor colors[] = {Grey, Yellow, Green};  // in the order of LetterValidationState
  for (auto [letter, mark] : puzzle.KnownLetters())
    if (auto key = ToUtf8(letter); keyboard.ContainKey(key)) keyboard.SetKeyBgColor(key, colors[int(mark)]);
}

}
