/*
 * Provides event sources that are described by a function which enlists a listener, and
 * subscriptions that end when they are destroyed. Select and First wrap that function in another
 * one, so nothing is enlisted until Subscribe is called on the result. They copy the function and
 * don't need the observable they came from.
 */
#pragma once
#include <functional>
#include <memory>
#include <utility>

#include "pelto/Pelto.h"

namespace Pelto {

// Can be moved but not copied, so a single owner decides when listening ends. The holder must keep
// it, as dropping it ends the subscription.
class Subscription {
public:
  Subscription() = default;
  explicit Subscription(std::function<void()> end) : End(std::move(end)) {}
  Subscription(Subscription&& other) noexcept : End(std::exchange(other.End, nullptr)) {}
  Subscription& operator=(Subscription&& other) noexcept {
    Dispose();
    End = std::exchange(other.End, nullptr);
    return *this;
  }
  ~Subscription() { Dispose(); }

  void Dispose() {
    // `End` is emptied before the call, so a second Dispose, even from within `end`, does nothing.
    if (auto end = std::exchange(End, nullptr)) end();
  }

private:
  std::function<void()> End;
};

// Listeners are called at once, in the order in which they subscribed.
template <class T>
class EventObservable {
public:
  using OnNext = std::function<void(const T&)>;
  using OnCompleted = std::function<void()>;
  using Subscriber = std::function<Subscription(OnNext, OnCompleted)>;

  explicit EventObservable(Subscriber subscribe) : enlist_(std::move(subscribe)) {}

  [[nodiscard]] Subscription Subscribe(OnNext onNext, OnCompleted onCompleted = {}) const {
    return enlist_(std::move(onNext), std::move(onCompleted));
  }

  template <class Map>
  auto Select(Map map) const {
    using Result = std::decay_t<std::invoke_result_t<Map&, const T&>>;
    // `map` runs once per event for each subscriber.
    return EventObservable<Result>([enlist = enlist_, map](auto onNext, auto onCompleted) {
      return enlist([map, onNext](const T& event) { onNext(map(event)); }, std::move(onCompleted));
    });
  }

  EventObservable First() const {
    return EventObservable([enlist = enlist_](OnNext onNext, OnCompleted onCompleted) {
      // Made anew for each subscription, so each listener gets its own first event.
      auto done = std::make_shared<bool>(false);
      auto heard = [onNext, done](const T& event) {
        // Set before the call, so an event raised inside `onNext` isn't passed on.
        if (!std::exchange(*done, true)) onNext(event);
      };
      // Completion is passed on only if no event came before it.
      return enlist(std::move(heard), [onCompleted, done] {
        if (!*done && onCompleted) onCompleted();
      });
    });
  }

private:
  Subscriber enlist_;
};

}
