#include "platform/input/PointerAction.h"

#include "platform/frame/Engine.h"

namespace Platform {

void PointerAction::Enable() {
  if (std::exchange(On, true)) return;
  Engine::Current().Input.Actions.push_back(this);
}

void PointerAction::Disable() {
  if (std::exchange(On, false) && Engine::Exists()) std::erase(Engine::Current().Input.Actions, this);
}

}
