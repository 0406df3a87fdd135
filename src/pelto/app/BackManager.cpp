/*
 * Turns a short tap of the back key into a single action: a button that takes the key is pressed,
 * or else the last listener in the list is told. OnBackKey measures the press when the key is
 * released, and GoBack acts and then ignores further taps for 0.3 seconds. Listeners that no
 * longer exist are dropped before one is chosen.
 */
#include "pelto/app/BackManager.h"

#include "pelto/ui/ButtonKey.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/object/Guarded.h"

namespace Pelto {

namespace {

constexpr double LongestTap = 0.5, Pause = 0.3;  // seconds

}

void BackManager::Created() {
  auto& input = Engine::Current().Input;
  // Escape is left to OnBackKey, which acts on release and not on press.
  input.TakesKey = [](const KeyPress& key) { return key.Which != Key::Escape && PressButton(key.Which); };
  input.OnKey.Subscribe([self = Ref(*this)](const KeyPress& key, bool down) {
    if (self && key.Which == Key::Escape) self->OnBackKey(down);
  });
}

void BackManager::Register(Ref<IBackListener> listener) { backListeners_.push_back(listener); }

void BackManager::RegisterScreen(Ref<IBackListener> screen) {
  auto isAbove = [](auto& listener) { return !listener || listener->IsAboveScreens(); };
  auto top = std::find_if_not(backListeners_.rbegin(), backListeners_.rend(), isAbove);
  // The search from the end stops at the topmost listener that isn't above screens, and base() is
  // the place right after it. With [screen, alert] the new screen lands between the two; if all
  // are above, it goes to the front.
  backListeners_.insert(top.base(), screen);
}

void BackManager::Unregister(const Ref<IBackListener>& listener) {
  auto found = std::ranges::find(backListeners_, listener);
  if (found != backListeners_.end()) backListeners_.erase(found);
}

void BackManager::OnBackKey(bool down) {
  double now = Engine::Current().Time.RealTime();
  if (down) {
    if (!pressedSince_) pressedSince_ = now;  // a held key is pressed repeatedly
  } else if (auto since = std::exchange(pressedSince_, {}); since && now - *since < LongestTap) {
    GoBack().Detach();
  }
}

Task<> BackManager::GoBack() {
  if (triggeredBackRecently_) co_return;
  triggeredBackRecently_ = true;
  Guarded("Going back failed", [this] {
    std::erase_if(backListeners_, [](auto& listener) { return !listener; });
    if (PressButton(Key::Back) || PressButton(Key::Escape) || backListeners_.empty()) return;
    // A Ref of its own is used, because OnBackClick may change the list.
    Ref(backListeners_.back())->OnBackClick();
  });
  co_await RealSeconds(Pause);
  triggeredBackRecently_ = false;
}

}
