/*
 * Searches the whole tree for marked buttons and clicks the first one found that has this key and
 * can be pressed now, so one call clicks at most one button.
 */
#include "pelto/ui/ButtonKey.h"

#include "platform/frame/Engine.h"
#include "platform/input/HitTest.h"
#include "platform/ui/Button.h"

namespace Pelto {

bool PressButton(Key key) {
  if (key == Key::Other) return false;
  for (auto* mark : Engine::Current().Tree.Root().FindAllBelow<ButtonKey>()) {
    // Each ButtonKey needs a Button on its own node, whatever its key.
    auto& button = *mark->Find<Button>();
    if (mark->Which != key || !mark->Working() || !button.IsInteractable() || !CanReach(mark->Owner())) continue;
    button.Click();
    return true;
  }
  return false;
}

}
