/*
 * Keeps a component in step with its node and calls its hooks when that changes something. The
 * node calls CallCreated first and UpdateActive after it, because a component that isn't created
 * can't be working. End runs the closing hooks, and Destroy also takes the component out of its
 * node. Exceptions from these hooks are logged and don't reach the caller.
 */
#include "platform/object/Component.h"

#include "platform/object/Guarded.h"
#include "platform/object/Node.h"
#include "platform/object/SetterLog.h"
#include "platform/object/Stage.h"

namespace Platform {

Node& Component::Owner() const {
  if (!owner_) throw DestroyedObjectError("This component belongs to no node.");
  return *owner_;
}

class Place& Component::Place() const { return Owner().Place; }

void Component::SetEnabled(bool enabled) {
  SetterLog::Note(this);
  if (enabled_ == enabled) return;
  enabled_ = enabled;
  UpdateActive();
}

void Component::Destroy() {
  if (gone_) return;
  // Holds the component while it is erased from the node, which may have the last other reference.
  auto self = std::static_pointer_cast<Component>(shared_from_this());
  End();
  if (!owner_) return;  // a hook has destroyed this component already
  std::erase(owner_->components_, self);
  std::erase(owner_->drawables_, self.get());
  Stage::KeepUntilFrameEnd(self);
  Stage::Redraw();
  Stage::LayoutChanged(*owner_);
  owner_ = nullptr;
}

void Component::Run(Task<> routine) {
  if (gone_) return routine.Stop();
  std::erase_if(routines_, [](auto& old) { return old.Done(); });
  if (!routine.Done()) routines_.push_back(std::move(routine));
}

// Reached when a class doesn't override the hook, this switches off its own further calls.
// WantFrames(true) sets both flags again.
void Component::EachFrame() { wantsFrames_ = false; }
void Component::AfterEachFrame() { wantsLateFrames_ = false; }

void Component::WantFrames(bool want) {
  if (wantsFrames_ == want && wantsLateFrames_ == want) return;
  wantsFrames_ = wantsLateFrames_ = want;
  if (want && working_) Stage::Schedule(*this);
}

void Component::MindPlace() {
  Owner().MindsPlace = true;
  Stage::PlaceChanged(*owner_);
}

void Component::CallCreated() {
  if (created_ || gone_ || !owner_->active_) return;
  created_ = true;
  Guarded("A component failed when it was created", [&] { Created(); });
}

void Component::UpdateActive() {
  // After Destroy owner_ is null, but gone_ ends the test before it is read.
  bool active = created_ && enabled_ && !gone_ && owner_->active_;
  if (active == working_) return;
  // Set before the hook runs, so that a hook that calls SetEnabled compares with the new state.
  working_ = active;
  Stage::Redraw();
  Stage::LayoutChanged(*owner_);

  if (active) Stage::Schedule(*this);
  // An inactive component isn't told of changes, so it is told now.
  if (active && owner_->MindsPlace) Stage::PlaceChanged(*owner_);
  Guarded("A component failed when it was enabled or disabled", [&] { active ? Enabled() : Disabled(); });
}

void Component::End() {
  if (gone_) return;
  // Each flag is cleared before its hook, so an End from inside a hook repeats neither Disabled
  // nor Destroyed. A component that was never created gets neither.
  if (working_) {
    working_ = false;
    Guarded("A component failed when it was disabled", [&] { Disabled(); });
  }
  for (auto& routine : std::exchange(routines_, {})) routine.Stop();
  if (std::exchange(created_, false)) Guarded("A component failed when it was destroyed", [&] { Destroyed(); });
  gone_ = true;
}

}
