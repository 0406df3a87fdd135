/*
 * Turns raw pointer and key events into calls on listeners, actions and signals. A press looks for
 * a listener that takes it and records a hold; moves may turn that hold into a drag, and End
 * closes it, with a click if nothing was dragged. Keys and text go to the focused listener while
 * it can be reached, otherwise to the signals. Handlers may change nodes, pointers or holds during
 * a call, so the code works on copies and looks entries up again afterwards.
 */
#include "platform/input/Input.h"

#include "platform/frame/Engine.h"
#include "platform/input/HitTest.h"
#include "platform/object/Guarded.h"
#include "platform/object/Node.h"

namespace Platform {

namespace {

// Asks the listeners from the node upwards and returns the first that agrees. The component list
// is copied because a listener may change it.
template <class Question>
Ref<PointerListener> FindTaker(Node* node, Question&& ask) {
  for (; node; node = node->Parent())
    for (auto& part : std::vector(node->Components())) {
      auto* listener = dynamic_cast<PointerListener*>(part.get());
      if (!listener || !part->Working()) continue;
      bool taken = false;
      Guarded("A pointer listener failed", [&] { taken = ask(*listener); });
      if (taken) return *listener;
    }
  return {};
}

constexpr double TypingPause = 0.5;  // seconds

bool RepeatsWhenHeld(Key key) {
  using enum Key;
  constexpr Key keys[] = {Backspace, Delete, Left, Right, Up, Down};
  return std::ranges::find(keys, key) != std::end(keys);
}

void Tell(const Ref<PointerListener>& listener, void (PointerListener::*event)(const Pointer&),
          const Pointer& pointer) {
  if (listener) Guarded("A pointer listener failed", [&] { ((*listener).*event)(pointer); });
}

}

// The reference points into pointers_ and is lost when that vector grows or shrinks, so callers
// copy the pointer before they tell anyone.
Pointer& Input::Get(int id, PointerDevice device, Vec2 position) {
  auto known = std::ranges::find(pointers_, id, &Pointer::Id);
  if (known == pointers_.end()) known = pointers_.insert(known, {id, device, position});
  known->Position = position;
  return *known;
}

void Input::Move(int id, PointerDevice device, Vec2 position) {
  Pointer pointer = Get(id, device, position);
  if (pointer.Pressed) TellActions(&PointerAction::Move, pointer);
  Hover(pointer);
  if (auto hold = holds_.find(id); hold != holds_.end()) Follow(pointer, hold->second);
}

void Input::Press(int id, PointerDevice device, Vec2 position) {
  auto& known = Get(id, device, position);
  // A second press of a pointer that is already down is ignored.
  if (std::exchange(known.Pressed, true)) return;
  known.PressedAt = position;
  known.PressTime = Engine::Current().Time.RealTime();
  dropsTyping_ = false;
  Pointer pointer = lastPress_ = known;

  TellActions(&PointerAction::Press, pointer);
  Hover(pointer);
  // Looked up after the calls above, because those may have changed what lies on top.
  auto* target = TopmostAt(position);
  LeaveFocus(target);
  // The target is kept so that a later drag is offered where the press began, not where the
  // pointer is by then.
  holds_[id] = {.Target = target};
  holds_[id].Pressed = FindTaker(target, [&](PointerListener& listener) { return listener.Press(pointer); });
}

void Input::Release(int id, PointerDevice device, Vec2 position) {
  // The last stretch counts as a move first, so a release far from the press can still become a
  // drag instead of a click.
  Move(id, device, position);
  End(Get(id, device, position), true);
}

void Input::Cancel(int id) {
  auto known = std::ranges::find(pointers_, id, &Pointer::Id);
  if (known != pointers_.end()) End(*known, false);
}

void Input::CancelAll() {
  // Cancel erases touch pointers, so the loop needs a copy.
  for (auto& pointer : std::vector(pointers_))
    if (pointer.Pressed) Cancel(pointer.Id);
}

void Input::End(const Pointer& last, bool canClick) {
  // `last` may refer to the very entry that is erased below.
  Pointer pointer = last;
  pointer.Pressed = false;
  if (canClick) TellActions(&PointerAction::PerformIfTapped, pointer);
  TellActions(canClick ? &PointerAction::Release : &PointerAction::Abort, pointer);
  // Taken out before any listener hears of the end, so one that cancels the same pointer finds no
  // hold to end again.
  auto held = holds_.extract(pointer.Id);
  // A lifted finger is gone, so it leaves everything it hovered over. A mouse or pen stays known
  // and keeps hovering.
  if (pointer.Device == PointerDevice::Touch) {
    if (auto left = hovered_.extract(pointer.Id))
      for (auto& listener : left.mapped()) Tell(listener, &PointerListener::PointerLeaves, pointer);
    std::erase_if(pointers_, [&](auto& p) { return p.Id == pointer.Id; });
  } else {
    Get(pointer.Id, pointer.Device, pointer.Position).Pressed = false;
  }
  if (!held) return;

  auto& hold = held.mapped();
  if (hold.Dragged) Tell(hold.Dragged, &PointerListener::EndDrag, pointer);
  Tell(hold.Pressed, &PointerListener::Release, pointer);
  if (!canClick || hold.Dragged || !hold.Pressed) return;

  // The click needs the listener that took the press to be under the pointer still, directly or
  // through a descendant.
  auto now =
      FindTaker(TopmostAt(pointer.Position), [&](PointerListener& listener) { return hold.Pressed == &listener; });
  if (now) Tell(now, &PointerListener::Click, pointer);
}

void Input::Follow(const Pointer& pointer, Hold& hold) {
  if (!hold.Moved && (pointer.Position - pointer.PressedAt).Length() >= DragThreshold) {
    // Set before anyone is asked, so a drag is offered once per press, even if nobody takes it.
    // With a threshold of 10, a move by (6, 8) is just enough.
    hold.Moved = true;
    auto dragged = FindTaker(hold.Target.Get(), [&](PointerListener& listener) { return listener.BeginDrag(pointer); });
    // BeginDrag may have ended the press, and then `hold` no longer exists.
    if (auto still = holds_.find(pointer.Id); still != holds_.end()) still->second.Dragged = dragged;
  }
  if (auto still = holds_.find(pointer.Id); still != holds_.end())
    Tell(Ref(still->second.Dragged), &PointerListener::Drag, pointer);
}

void Input::Hover(const Pointer& pointer) {
  // Collects the whole chain up to the root, so a parent stays hovered while the pointer is over
  // its child.
  std::vector<Ref<PointerListener>> now;
  for (auto* node = TopmostAt(pointer.Position); node; node = node->Parent())
    for (auto& part : node->Components())
      if (auto* listener = dynamic_cast<PointerListener*>(part.get()); listener && part->Working())
        now.push_back(*listener);

  // The new list is stored before anyone is told; then leaving comes before entering.
  auto before = std::exchange(hovered_[pointer.Id], now);
  for (auto& listener : before)
    if (std::ranges::find(now, listener) == now.end()) Tell(listener, &PointerListener::PointerLeaves, pointer);
  for (auto& listener : now)
    if (std::ranges::find(before, listener) == before.end()) Tell(listener, &PointerListener::PointerEnters, pointer);
}

void Input::TellActions(void (PointerAction::*event)(const Pointer&), const Pointer& pointer) {
  for (auto* action : std::vector(actions_)) {
    // An earlier action may have removed this one from the list, so its pointer is used only if it
    // is still there.
    bool stillEnabled = std::ranges::find(actions_, action) != actions_.end();
    if (stillEnabled) (action->*event)(pointer);
  }
}

void Input::Wheel(Vec2 by) {
  if (pointers_.empty()) return;
  // The wheel has no position of its own and borrows that of the first known pointer.
  Pointer pointer = pointers_.front();
  FindTaker(TopmostAt(pointer.Position), [&](PointerListener& listener) { return listener.Scroll(pointer, by); });
  Hover(pointer);  // something else may have moved under it
}

void Input::KeyDown(const KeyPress& key) {
  if (RepeatsWhenHeld(key.Which)) dropsTyping_ = false;
  bool taken = false;
  if (FocusListens()) Guarded("A key listener failed", [&] { taken = focus_->KeyPressed(key); });
  // The focused listener comes first. Then repeats of keys such as Enter are dropped, so neither
  // TakesKey nor OnKey gets them.
  if (taken || (key.Repeats && !RepeatsWhenHeld(key.Which)) || (TakesKey && TakesKey(key))) return;
  OnKey.Emit(key, true);
}

void Input::KeyUp(Key key) { OnKey.Emit(KeyPress{key}, false); }

void Input::Type(std::string_view text, bool repeats) {
  // The focused listener gets repeated text too; the signal does not.
  if (FocusListens()) return Guarded("A key listener failed", [&] { focus_->Typed(text); });
  if (!repeats && !DropsTyping()) OnTyped.Emit(text);
}

bool Input::DropsTyping() {
  double now = Engine::Current().Time.RealTime();
  // Each text restarts the pause: after a mistake, gaps of 0.2 and 0.4 seconds are still dropped,
  // while a gap of 0.6 ends the dropping.
  if (now - std::exchange(lastTyped_, now) > TypingPause) dropsTyping_ = false;
  return dropsTyping_;
}

bool Input::FocusListens() const {
  auto* focused = dynamic_cast<Component*>(focus_.Get());
  // A covered listener keeps the focus but hears nothing until a press could reach it again.
  return focused && CanReach(focused->Owner());
}

void Input::LeaveFocus(const Node* touched) {
  auto* focused = dynamic_cast<Component*>(focus_.Get());
  if (!focused) return;
  while (touched && touched != &focused->Owner()) touched = touched->Parent();
  // A press on the focused node or its descendants keeps the focus; one elsewhere, or on nothing,
  // clears it.
  if (!touched) SetFocus({});
}

void Input::SetFocus(Ref<KeyListener> next) {
  if (focus_ == next) return;
  // The focus changes before the calls, so Unfocused already sees the new one.
  auto before = std::exchange(focus_, next);
  if (before) Guarded("A key listener failed", [&] { before->Unfocused(); });
  if (next) Guarded("A key listener failed", [&] { next->Focused(); });
}

}
