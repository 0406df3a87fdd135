#include "platform/frame/WaitList.h"

#include "platform/frame/Clock.h"
#include "platform/frame/Engine.h"
#include "platform/object/Guarded.h"

namespace Platform {

namespace {

void ResumeAll(std::vector<Continuation>& waiting) {
  auto now = std::move(waiting);  // what they wait for next belongs to a later turn
  waiting.clear();
  for (auto& routine : now) routine.Resume();
}

// Those whose time has come go on in the order of their times.
void ResumeDue(std::vector<WaitList::Moment>& waiting, double time) {
  std::vector<WaitList::Moment> due, later;
  for (auto& moment : waiting) (moment.Time <= time ? due : later).push_back(std::move(moment));
  waiting = std::move(later);

  std::ranges::sort(due, {}, [](auto& moment) { return std::pair(moment.Time, moment.Order); });
  for (auto& moment : due) moment.Routine.Resume();
}

bool Holds(const std::function<bool()>& condition) {
  try {
    return condition();
  } catch (...) {
    Log::Exception(std::current_exception(), "A routine waits for a condition that fails");
    return false;
  }
}

}

WaitList::WaitList(const Clock& time) : Time(time) {}
WaitList::~WaitList() = default;

void WaitList::Post(std::function<void()> action) {
  std::lock_guard lock(Guard);
  Posted.push_back(std::move(action));
  Engine::Wake();
}

void WaitList::AddMoment(std::vector<Moment>& to, double time, Continuation routine) {
  to.push_back({time, std::move(routine), Asked++});
}

void WaitList::RunPosted() {
  std::vector<std::function<void()>> now;
  {
    std::lock_guard lock(Guard);
    now.swap(Posted);
  }
  for (auto& action : now) Guarded("A posted action failed", action);
}

void WaitList::RunFrame() {
  ResumeAll(NextFrame);
  ResumeDue(Scaled, Time.Time());
  ResumeDue(Real, Time.RealTime());

  auto now = std::move(Conditions);
  Conditions.clear();
  for (auto& condition : now) {
    if (Holds(condition.Holds))
      condition.Routine.Resume();
    else
      Conditions.push_back(std::move(condition));
  }
}

void WaitList::RunEndOfFrame() { ResumeAll(EndOfFrame); }

void WaitList::Clear() {
  for (auto* list : {&NextFrame, &EndOfFrame, &Forever}) list->clear();
  Conditions.clear();
  Scaled.clear();
  Real.clear();
  std::lock_guard lock(Guard);
  Posted.clear();
}

bool WaitList::WantFrame() const {
  std::lock_guard lock(Guard);
  return !Posted.empty() || !NextFrame.empty() || !EndOfFrame.empty() || !Conditions.empty();
}

double WaitList::UntilNext() const {
  if (WantFrame()) return 0;

  double least = -1;
  auto consider = [&](double seconds) {
    if (seconds = std::max(seconds, 0.0); least < 0 || seconds < least) least = seconds;
  };
  for (auto& moment : Real) consider(moment.Time - Time.RealTime());
  if (Time.Scale > 0)
    for (auto& moment : Scaled) consider((moment.Time - Time.Time()) / Time.Scale);
  return least;
}

}
