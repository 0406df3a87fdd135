#pragma once
#include "pelto/Pelto.h"
#include "platform/input/Keys.h"
#include "platform/object/Node.h"

namespace Pelto {

// Lets a key press the button on its node, as long as a finger could press it.
//
// Templates mark the main button of a window with Enter, unless it costs coins or erases something, and with Escape
// what leaves the window without harm, such as its cross. A press beside the window is Escape too.
class ButtonKey : public Component {
public:
  explicit ButtonKey(Key which) : Which(which) {}

  const Key Which;
};

// Presses one button that the key stands for. False if there is none.
bool PressButton(Key);

}
