#pragma once
#include "pelto/Pelto.h"
#include "platform/input/Keys.h"
#include "platform/object/Node.h"

namespace Pelto {

// Lets a key press the button on its node. Templates give Enter to the main button of a window, unless it costs coins
// or erases something, and Escape to one that leaves without changing anything. In a window with several pages, Back
// belongs to the button that returns to the page before. The Escape key presses that one first.
class ButtonKey : public Component {
public:
  explicit ButtonKey(Key which) : Which(which) {}

  const Key Which;
};

// Presses a button that belongs to the key. Returns false if there is none.
bool PressButton(Key);

}
