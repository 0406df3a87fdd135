/*
 * Follows pointers from press to release, on one surface or everywhere. Register puts the action
 * in the list of the engine's Input. Press notes the time under the pointer's id, and Move,
 * PerformIfTapped, Release and Abort act only while that entry exists. Release and Abort remove
 * it, so a press ends once.
 */
#include "platform/input/PointerAction.h"

#include "platform/frame/Engine.h"
#include "platform/input/HitTest.h"
#include "platform/object/Guarded.h"
#include "platform/object/Node.h"

namespace Platform {

namespace {

constexpr double LongestTap = 0.5;  // seconds

// Calls a copy of the listener, because the listener may destroy its action.
void Tell(const PointerAction::Listener& listener, const Pointer& pointer) {
  if (listener) Guarded("A pointer action failed", PointerAction::Listener(listener), pointer);
}

}

void PointerAction::Enable(Node& surface) {
  surface_ = surface;
  everywhere_ = false;
  Register();
}

void PointerAction::EnableEverywhere() {
  everywhere_ = true;
  Register();
}

void PointerAction::Register() {
  // Enabling twice changes the surface but does not add a second entry.
  if (!std::exchange(enabled_, true)) Engine::Current().Input.actions_.push_back(this);
}

void PointerAction::Disable() {
  pressTimes_.clear();
  // An action may outlive the engine, and then there is no list to leave.
  if (std::exchange(enabled_, false) && Engine::Exists()) std::erase(Engine::Current().Input.actions_, this);
}

void PointerAction::Press(const Pointer& pointer) {
  bool heard = everywhere_ || (surface_ && CanReach(*surface_, pointer.Position));
  if (!heard) return;
  pressTimes_[pointer.Id] = Engine::Current().Time.RealTime();
  Tell(Started, pointer);
}

// The press goes on when the surface's own screen puts something under the finger, such as a dragged tile.
void PointerAction::Move(const Pointer& pointer) {
  if (!pressTimes_.contains(pointer.Id)) return;
  // Tests the place where the press began, not where the pointer is now.
  bool lost = !everywhere_ && (!surface_ || !surface_->IsActive() || IsUnderOtherCanvas(*surface_, pointer.PressedAt));
  if (lost) return Abort(pointer);
  Tell(Moved, pointer);
}

// Must run before Release, which erases the press time. A press at 10.0 can be a tap at 10.4, but
// not at 10.5.
void PointerAction::PerformIfTapped(const Pointer& pointer) {
  auto press = pressTimes_.find(pointer.Id);
  if (press == pressTimes_.end()) return;
  auto& engine = Engine::Current();
  bool soon = engine.Time.RealTime() - press->second < LongestTap;
  bool near = (pointer.Position - pointer.PressedAt).Length() < engine.Input.DragThreshold;
  if (soon && near) Tell(Performed, pointer);
}

void PointerAction::Release(const Pointer& pointer) {
  // Erases first, because the listener may destroy this action.
  if (pressTimes_.erase(pointer.Id)) Tell(Released, pointer);
}

void PointerAction::Abort(const Pointer& pointer) {
  if (pressTimes_.erase(pointer.Id)) Tell(Aborted, pointer);
}

}
