#pragma once
#include <string_view>

namespace Platform {

enum class Key { Other, Escape, Back, Enter, Tab, Backspace, Delete, Left, Right, Up, Down, Home, End, A, C, N, V, X };

struct KeyPress {
  Key Which = Key::Other;
  bool Shift = false, Control = false;
  bool Repeats = false;  // the key is held down
  char Figure = 0;       // '0' to '9' on a key of the upper row that types another sign, as French ones do
};

class KeyListener {
public:
  virtual ~KeyListener() = default;

  virtual void Focused() {}
  virtual void Unfocused() {}
  virtual bool KeyPressed(const KeyPress&) { return false; }
  virtual void Typed(std::string_view) {}
};

}
