#pragma once
#include <map>
#include <vector>

#include "platform/input/Keys.h"
#include "platform/input/Pointer.h"
#include "platform/input/PointerAction.h"
#include "platform/object/Ref.h"
#include "platform/object/Signal.h"

namespace Platform {

class Node;

class Input {
public:
  void Move(int id, PointerDevice, Vec2 position);
  void Press(int id, PointerDevice, Vec2 position);
  void Release(int id, PointerDevice, Vec2 position);
  void Cancel(int id);  // ends the press without a click
  void CancelAll();
  void Wheel(Vec2 by);

  void KeyDown(const KeyPress&);
  void KeyUp(Key);
  void Type(std::string_view, bool repeats = false);  // `repeats` is true while the key is held down
  // What is typed on after a mistake is ignored until the next pause, press or arrow key.
  void DropRestOfTyping() { dropsTyping_ = true; }

  // Asked when no focused text field has taken the key. If this function takes it, nothing else hears it.
  std::function<bool(const KeyPress&)> TakesKey;

  // An empty Ref clears the focus.
  void SetFocus(Ref<KeyListener>);
  const Ref<KeyListener>& Focus() const { return focus_; }

  // These signals give the keys and text that the focused listener did not take, whatever covers the screen. So screens
  // use KeyboardShortcuts instead. A held key counts as one press, unless it moves the caret or erases.
  Signal<const KeyPress&, bool /*down*/> OnKey;
  Signal<std::string_view> OnTyped;

  // A pointer that moves less than this while it is pressed still clicks, in pixels.
  float DragThreshold = 10;

  const std::vector<Pointer>& Pointers() const { return pointers_; }
  const Pointer& LastPress() const { return lastPress_; }

private:
  friend class PointerAction;
  void TellActions(void (PointerAction::*event)(const Pointer&), const Pointer&);
  bool FocusListens() const;
  bool DropsTyping();

  struct Hold {
    Ref<PointerListener> Pressed, Dragged;
    Ref<Node> Target;
    bool Moved = false;
  };
  Pointer& Get(int id, PointerDevice, Vec2 position);
  void Hover(const Pointer&);
  void LeaveFocus(const Node* touched);
  void Follow(const Pointer&, Hold&);
  void End(const Pointer&, bool canClick);

  std::vector<PointerAction*> actions_;
  std::vector<Pointer> pointers_;
  Pointer lastPress_;
  Ref<KeyListener> focus_;
  bool dropsTyping_ = false;
  double lastTyped_ = 0;  // real time in seconds
  std::map<int, Hold> holds_;
  std::map<int, std::vector<Ref<PointerListener>>> hovered_;
};

}
