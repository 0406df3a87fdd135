#pragma once
#include "pelto/events/EventStream.h"

namespace Pelto {

// What happens in a game's rules, for whoever shows it. Neither knows the other: an event is found by its type.
//
//   DomainEventsStream::Raise(AutoCheckStatusChanged{.Unlocked = true});
//   Listening = DomainEventsStream::GetStream<AutoCheckStatusChanged>().Subscribe([this](auto& event) { … });
class DomainEventsStream {
public:
  template <class Event>
  static void Raise(const Event& event) {
    Stream<Event>.OnNext(event);
  }
  template <class Event>
  static const EventObservable<Event>& GetStream() {
    return Stream<Event>;
  }

private:
  template <class Event>
  static inline const EventStream<Event> Stream;
};

}
