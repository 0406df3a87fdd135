#include "pelto/app/BackManager.h"

#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/object/Guarded.h"

namespace Pelto {

namespace {

constexpr double LongestTap = 0.5, Pause = 0.3;  // seconds

}

void BackManager::Created() {
  Engine::Current().Input.OnKey.Subscribe([self = Ref(*this)](const KeyPress& key, bool down) {
    if (self && key.Which == Key::Escape) self->OnBackKey(down);
  });
}

void BackManager::Register(Ref<IBackListener> listener) { BackListeners.push_back(listener); }

void BackManager::RegisterScreen(Ref<IBackListener> screen) {
  auto isAbove = [](auto& listener) { return !listener || listener->IsAboveScreens(); };
  auto top = std::find_if_not(BackListeners.rbegin(), BackListeners.rend(), isAbove);
  BackListeners.insert(top.base(), screen);
}

void BackManager::Unregister(const Ref<IBackListener>& listener) {
  auto found = std::ranges::find(BackListeners, listener);
  if (found != BackListeners.end()) BackListeners.erase(found);
}

void BackManager::OnBackKey(bool down) {
  double now = Engine::Current().Time.RealTime();
  if (down) {
    if (!PressedSince) PressedSince = now;  // a held key repeats itself
  } else if (auto since = std::exchange(PressedSince, {}); since && now - *since < LongestTap) {
    GoBack().Detach();
  }
}

Task<> BackManager::GoBack() {
  std::erase_if(BackListeners, [](auto& listener) { return !listener; });
  if (TriggeredBackRecently || BackListeners.empty()) co_return;
  TriggeredBackRecently = true;
  Guarded("Going back failed", [listener = BackListeners.back()] { listener->OnBackClick(); });
  co_await RealSeconds(Pause);
  TriggeredBackRecently = false;
}

}
