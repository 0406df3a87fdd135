/*
 * Passes typed text and key presses on to its own signals while the component works and a press
 * could reach its node; key releases are left out.
 */
#include "platform/input/KeyboardShortcuts.h"

#include "platform/frame/Engine.h"
#include "platform/input/HitTest.h"

namespace Platform {

void KeyboardShortcuts::Created() {
  auto& input = Engine::Current().Input;
  input.OnTyped.Subscribe(*this, [this](std::string_view text) {
    if (Listens()) OnTyped.Emit(text);
  });
  input.OnKey.Subscribe(*this, [this](const KeyPress& key, bool down) {
    if (down && Listens()) OnKey.Emit(key);
  });
}

bool KeyboardShortcuts::Listens() const { return Working() && CanReach(Owner()); }

}
