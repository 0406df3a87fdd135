#pragma once
#include <functional>
#include <memory>
#include <optional>
#include <vector>

#include "platform/object/Guarded.h"
#include "platform/object/Object.h"

namespace Platform {

// Listeners are called in the order in which they subscribed. If one throws, that is logged and the others are still
// called. One that subscribes during Emit is called from the next Emit on.
template <class... Args>
class Signal {
public:
  using Listener = std::function<void(Args...)>;

  // The subscription ends when the subscriber is destroyed.
  void Subscribe(Object& subscriber, Listener listener) { Add({std::move(listener), subscriber.weak_from_this()}); }
  // For a listener that uses only objects that live at least as long as the signal.
  void Subscribe(Listener listener) { Add({std::move(listener)}); }
  void Unsubscribe(const Object& subscriber);
  void Clear();

  bool HasListeners() const { return !entries_.empty(); }
  void Emit(Args...) const;

private:
  struct Entry {
    Listener Call;
    std::optional<std::weak_ptr<Object>> Subscriber;
    bool Removed = false;

    bool Ended() const { return Removed || (Subscriber && (Subscriber->expired() || Subscriber->lock()->Gone())); }
  };
  void Add(Entry);

  std::vector<std::shared_ptr<Entry>> entries_;
};

template <class... Args>
void Signal<Args...>::Add(Entry entry) {
  std::erase_if(entries_, [](const auto& old) { return old->Ended(); });
  entries_.push_back(std::make_shared<Entry>(std::move(entry)));
}

template <class... Args>
void Signal<Args...>::Unsubscribe(const Object& subscriber) {
  for (auto& entry : entries_)
    if (entry->Subscriber && entry->Subscriber->lock().get() == &subscriber) entry->Removed = true;
}

template <class... Args>
void Signal<Args...>::Clear() {
  for (auto& entry : std::exchange(entries_, {})) entry->Removed = true;
}

template <class... Args>
void Signal<Args...>::Emit(Args... args) const {
  for (auto& entry : std::vector(entries_)) {
    if (entry->Ended()) continue;
    auto keptAlive = entry->Subscriber ? entry->Subscriber->lock() : nullptr;
    Guarded("A listener failed", entry->Call, args...);
  }
}

}
