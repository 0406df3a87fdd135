#pragma once
#include "pelto/events/EventStream.h"

namespace Pelto {

// Carries events to listeners that their sender doesn't know. No game uses it.
//   DomainEventsStream::Raise(LightOn{.Lamp = 3});
//   Listening = DomainEventsStream::GetStream<LightOn>().Subscribe([this](auto& event) { … });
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
