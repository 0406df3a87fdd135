/*
 * Builds the row of number keys and reports each accepted press through OnSymbol, as an index from
 * 0. Clicks emit directly, while input from a real keyboard goes through Type, which applies the
 * same limits as the keys on the screen.
 */
#include "mirel/games/sudoku/SymbolKeyboard.h"

#include "mirel/games/sudoku/SudokuPuzzle.h"
#include "platform/input/KeyboardShortcuts.h"

namespace Mirel::Sudoku {

SymbolKeyboard& SymbolKeyboard::Add(Builder& tray) {
  auto row = tray.Row({.Height = 92, .Spacing = 7}).Named("Numbers").Boxed("clear");
  auto& keyboard = row.Add<SymbolKeyboard>();
  for (int symbol = 0; symbol < SudokuPuzzle::Symbols; symbol++) {
    auto face = row.Pressable("Key", {.Grow = 1});
    face.Text("huge", std::to_string(symbol + 1), {.Color = "brand"});
    Clickable(fmt::format("Key-{}", symbol + 1), face.Control()).SetClick([&keyboard, symbol] {
      keyboard.OnSymbol.Emit(symbol);
    });
    keyboard.keys_.emplace_back(face.Control());
  }
  auto& keys = row.Add<KeyboardShortcuts>();
  keys.OnTyped.Subscribe(keyboard, [&keyboard](std::string_view text) { keyboard.Type(text); });
  keys.OnKey.Subscribe(keyboard, [&keyboard](const KeyPress& key) { keyboard.Type({&key.Figure, 1}); });
  return keyboard;
}

void SymbolKeyboard::Type(std::string_view text) {
  for (char digit : text)
    if (digit >= '1' && digit <= '9' && keys_[digit - '1']->IsInteractable()) OnSymbol.Emit(digit - '1');
}

void SymbolKeyboard::Enable(bool enabled, const std::vector<int>& finishedSymbols) {
  for (int symbol = 0; auto& key : keys_) {
    // The symbol moves on in this line, once for each key, so keys_ must stay in the order of the
    // symbols.
    bool finished = std::ranges::count(finishedSymbols, symbol++);
    // A key that is only disabled for now stays fully visible. Just the finished ones turn pale.
    key->SetInteractable(enabled && !finished);
    key->Face().FindBelow<DsText>()->SetAlpha(finished ? 0.3f : 1);
  }
}

void SymbolKeyboard::SetColors(bool isNote) {
  for (auto& key : keys_)
    key->Face().FindBelow<DsText>()->SetDesign({isNote ? "heading" : "huge", isNote ? "soft" : "brand"});
}

}
