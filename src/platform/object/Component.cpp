#include "platform/object/Component.h"

#include "platform/object/Guarded.h"
#include "platform/object/Node.h"
#include "platform/object/Stage.h"

namespace Platform {

Node& Component::Owner() const {
  if (!Home) throw DestroyedObjectError("This component belongs to no node.");
  return *Home;
}

class Place& Component::Place() const { return Owner().Place; }

void Component::SetEnabled(bool enabled) {
  if (Wanted == enabled) return;
  Wanted = enabled;
  UpdateActive();
}

void Component::Destroy() {
  if (IsGone) return;
  auto self = std::static_pointer_cast<Component>(shared_from_this());
  End();
  if (!Home) return;  // it did so itself when it heard of its end
  std::erase(Home->Parts, self);
  std::erase(Home->Shows, self.get());
  Stage::Bury(self);
  Stage::Redraw();
  Stage::LayoutChanged(*Home);
  Home = nullptr;
}

void Component::Run(Task<> routine) {
  if (IsGone) return routine.Stop();
  std::erase_if(Routines, [](auto& old) { return old.Done(); });
  if (!routine.Done()) Routines.push_back(std::move(routine));
}

void Component::EachFrame() { WantsFrames = false; }
void Component::AfterEachFrame() { WantsLateFrames = false; }

void Component::WantFrames(bool want) {
  if (WantsFrames == want && WantsLateFrames == want) return;
  WantsFrames = WantsLateFrames = want;
  if (want && Active) Stage::Enlist(*this);
}

void Component::MindPlace() {
  Owner().MindsPlace = true;
  Stage::PlaceChanged(*Home);
}

void Component::Wake() {
  if (Awake || IsGone || !Home->Live) return;
  Awake = true;
  Guarded("A component failed when it was created", [&] { Created(); });
}

void Component::UpdateActive() {
  bool active = Awake && Wanted && !IsGone && Home->Live;
  if (active == Active) return;
  Active = active;
  Stage::Redraw();
  Stage::LayoutChanged(*Home);

  if (active) Stage::Enlist(*this);
  Guarded("A component failed when it was enabled or disabled", [&] { active ? Enabled() : Disabled(); });
}

void Component::End() {
  if (IsGone) return;
  if (Active) {
    Active = false;
    Guarded("A component failed when it was disabled", [&] { Disabled(); });
  }
  for (auto& routine : std::exchange(Routines, {})) routine.Stop();
  if (std::exchange(Awake, false)) Guarded("A component failed when it was destroyed", [&] { Destroyed(); });
  IsGone = true;
}

}
