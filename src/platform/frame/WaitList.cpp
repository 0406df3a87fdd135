/*
 * Keeps routines that wait for a frame, a time or a condition, and resumes them when the frame
 * calls ask for it. Each run moves a list aside before it resumes anything, because a resumed
 * routine may enlist again in the same list. The mutex covers the posted actions alone, so the
 * other lists must stay on one thread.
 */
#include "platform/frame/WaitList.h"

#include "platform/frame/Clock.h"
#include "platform/frame/Engine.h"
#include "platform/object/Guarded.h"

namespace Platform {

namespace {

void ResumeAll(std::vector<Continuation>& waiting) {
  auto now = std::move(waiting);  // a routine that waits again is resumed by the next call
  waiting.clear();
  for (auto& routine : now) routine.Resume();
}

void ResumeDue(std::vector<WaitList::Moment>& waiting, double time) {
  std::vector<WaitList::Moment> due, later;
  for (auto& moment : waiting) (moment.Time <= time ? due : later).push_back(std::move(moment));
  waiting = std::move(later);

  // Times 3.0, 2.5 and 3.0 with orders 4, 9 and 7 resume as 9, 4, 7.
  std::ranges::sort(due, {}, [](auto& moment) { return std::pair(moment.Time, moment.Order); });
  for (auto& moment : due) moment.Routine.Resume();
}

// The condition of a stopped routine is not called, because it may refer to the routine's locals.
bool ResumeIfMet(WaitList::Condition& condition) {
  // The error is kept so that the routine fails outside the catch block.
  std::exception_ptr error;
  try {
    if (!condition.Routine.Stopped() && !condition.Holds()) return false;
  } catch (...) { error = std::current_exception(); }

  if (error)
    condition.Routine.Fail(error);
  else
    condition.Routine.Resume();
  return true;
}

}

WaitList::WaitList(const Clock& time) : clock_(time) {}
WaitList::~WaitList() = default;

void WaitList::Post(std::function<void()> action) {
  std::lock_guard lock(postedMutex_);
  posted_.push_back(std::move(action));
  Engine::Wake();
}

void WaitList::AddMoment(std::vector<Moment>& to, double time, Continuation routine) {
  to.push_back({time, std::move(routine), nextOrder_++});
}

void WaitList::RunPosted() {
  std::vector<std::function<void()>> now;
  {
    std::lock_guard lock(postedMutex_);
    // Swapping lets the actions run without the lock, so an action can call Post itself.
    now.swap(posted_);
  }
  for (auto& action : now) Guarded("A posted action failed", action);
}

void WaitList::RunFrame() {
  ResumeAll(NextFrame);
  ResumeDue(Scaled, clock_.Time());
  ResumeDue(Real, clock_.RealTime());

  auto now = std::move(Conditions);
  Conditions.clear();
  // Unmet conditions go back; those that a resumed routine adds meanwhile are not checked in this
  // run.
  for (auto& condition : now)
    if (!ResumeIfMet(condition)) Conditions.push_back(std::move(condition));
}

void WaitList::RunEndOfFrame() { ResumeAll(EndOfFrame); }

void WaitList::Clear() {
  for (auto* list : {&NextFrame, &EndOfFrame, &Forever}) list->clear();
  Conditions.clear();
  Scaled.clear();
  Real.clear();
  std::lock_guard lock(postedMutex_);
  posted_.clear();
}

bool WaitList::WantFrame() const {
  std::lock_guard lock(postedMutex_);
  return !posted_.empty() || !NextFrame.empty() || !EndOfFrame.empty() || !Conditions.empty();
}

double WaitList::UntilNext() const {
  if (WantFrame()) return 0;

  double least = -1;
  auto consider = [&](double seconds) {
    // An overdue wait counts as 0, so it can't be mistaken for the negative mark of an empty
    // result.
    seconds = std::max(seconds, 0.0);
    if (least < 0 || seconds < least) least = seconds;
  };
  for (auto& moment : Real) consider(moment.Time - clock_.RealTime());
  // Game time becomes real time: 3 seconds ahead at scale 2 are 1.5 real seconds. At scale 0 no
  // such wait can end.
  if (clock_.Scale > 0)
    for (auto& moment : Scaled) consider((moment.Time - clock_.Time()) / clock_.Scale);
  return least;
}

}
