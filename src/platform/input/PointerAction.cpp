#include "platform/input/PointerAction.h"

#include "platform/frame/Engine.h"

namespace Platform {

void PointerAction::Enable() {
  if (std::exchange(enabled_, true)) return;
  Engine::Current().Input.actions_.push_back(this);
}

void PointerAction::Disable() {
  if (std::exchange(enabled_, false) && Engine::Exists()) std::erase(Engine::Current().Input.actions_, this);
}

}
