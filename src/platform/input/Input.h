#pragma once
#include <functional>
#include <map>
#include <vector>

#include "platform/input/Keys.h"
#include "platform/input/Pointer.h"
#include "platform/input/PointerAction.h"
#include "platform/object/Ref.h"
#include "platform/object/Signal.h"

namespace Platform {

class Node;

// Brings what people do with fingers, mouse and keys to those whom it concerns. Window and driver feed it alike.
class Input {
public:
  void Move(int id, PointerDevice, Vec2 position);
  void Press(int id, PointerDevice, Vec2 position);
  void Release(int id, PointerDevice, Vec2 position);
  void Cancel(int id);  // the pointer was taken away: nothing was clicked
  void CancelAll();
  void Wheel(Vec2 by);

  void KeyDown(const KeyPress&);
  void KeyUp(Key);
  void Type(std::string_view);

  // Who gets what is typed. Nothing: nobody.
  void SetFocus(Ref<KeyListener>);
  const Ref<KeyListener>& Focus() const { return Typing; }

  // Hears keys that nobody with the focus has taken.
  Signal<const KeyPress&, bool /*down*/> OnKey;

  // A pointer that moves less than this while pressed still means a click, in pixels.
  float DragThreshold = 10;

  const std::vector<Pointer>& Pointers() const { return Known; }

private:
  friend class PointerAction;
  enum class Moment { Down, Move, Up, Lost };
  void TellActions(const Pointer&, Moment);

  struct Hold {
    Ref<PointerListener> Pressed, Dragged;
    Ref<Node> Target;
    Vec2 Start;
    bool Moved = false;
  };
  Pointer& Get(int id, PointerDevice, Vec2 position);
  void Hover(const Pointer&);
  void LeaveFocus(const Node* touched);
  void Follow(const Pointer&, Hold&);
  void End(const Pointer&, bool canClick);

  std::vector<PointerAction*> Actions;
  std::vector<Pointer> Known;
  Ref<KeyListener> Typing;
  std::map<int, Hold> Holds;
  std::map<int, std::vector<Ref<PointerListener>>> Hovered;
};

}
