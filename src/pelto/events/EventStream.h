#pragma once
#include <vector>

#include "pelto/events/EventObservable.h"

namespace Pelto {

// A listener that subscribes during an event is called from the next event on.
template <class T>
class EventStream : public EventObservable<T> {
  using Base = EventObservable<T>;

public:
  EventStream() : EventStream(std::make_shared<List>()) {}

  void OnNext(const T& event) const {
    for (const auto& observer : List(*observers_))
      if (auto onNext = observer->OnNext) onNext(event);
  }
  // Tells all listeners that no more events come, and removes them. New listeners can subscribe afterwards.
  void OnCompleted() const {
    for (const auto& observer : List(*observers_)) {
      if (auto onCompleted = observer->OnCompleted) onCompleted();
      Remove(*observers_, observer);
    }
  }

  // Ends the stream for good. No listener is called any more, not even one that subscribes later.
  void Dispose() {
    auto observers = std::exchange(observers_, std::make_shared<List>());
    for (const auto& observer : List(*observers)) Remove(*observers, observer);
  }

private:
  struct EventObserver {
    Base::OnNext OnNext;
    Base::OnCompleted OnCompleted;
  };
  using List = std::vector<std::shared_ptr<EventObserver>>;

  explicit EventStream(std::shared_ptr<List> observers)
      : Base([observers](auto onNext, auto onCompleted) {
          auto observer = observers->emplace_back(std::make_shared<EventObserver>(onNext, onCompleted));
          return Subscription([observers, observer] { Remove(*observers, observer); });
        }),
        observers_(std::move(observers)) {}

  static void Remove(List& observers, const std::shared_ptr<EventObserver>& observer) {
    *observer = {};
    std::erase(observers, observer);
  }

  std::shared_ptr<List> observers_;
};

}
