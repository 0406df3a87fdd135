/*
 * Builds the things a routine can wait for. Each function returns a Waiting whose callback hands
 * the continuation to the current engine: to one of its wait lists or, with work for another
 * thread, to its workers. The engine and its clock are looked up when the callback runs, not when
 * the Waiting is made.
 */
#include "platform/frame/Wait.h"

#include "platform/frame/Engine.h"

namespace Platform {

Waiting NextFrame() {
  return Waiting([](Continuation c) { Engine::Current().Waits.NextFrame.push_back(std::move(c)); });
}

Waiting EndOfFrame() {
  return Waiting([](Continuation c) { Engine::Current().Waits.EndOfFrame.push_back(std::move(c)); });
}

Waiting Seconds(double seconds) {
  return Waiting([seconds](Continuation c) {
    auto& engine = Engine::Current();
    // At Time 10, a wait of 2 seconds ends at 12. With a Scale of 0.5 that takes 4 real seconds.
    engine.Waits.AddMoment(engine.Waits.Scaled, engine.Time.Time() + seconds, std::move(c));
  });
}

Waiting RealSeconds(double seconds) {
  return Waiting([seconds](Continuation c) {
    auto& engine = Engine::Current();
    // RealTime ignores Scale, but it stands still during a pause just as Time does.
    engine.Waits.AddMoment(engine.Waits.Real, engine.Time.RealTime() + seconds, std::move(c));
  });
}

Waiting Until(std::function<bool()> condition) {
  // The condition is moved out of the callback, which can therefore be used only once.
  return Waiting([condition = std::move(condition)](Continuation c) mutable {
    Engine::Current().Waits.Conditions.push_back({std::move(condition), std::move(c)});
  });
}

Waiting Forever() {
  return Waiting([](Continuation c) { Engine::Current().Waits.Forever.push_back(std::move(c)); });
}

Waiting OtherThread(std::function<void()> work) {
  return Waiting([work = std::move(work)](Continuation c) mutable {
    Engine::Current().Background.Run(std::move(work), std::move(c));
  });
}

}
