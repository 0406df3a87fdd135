#include "platform/motion/SequenceState.h"

#include <algorithm>
#include <cmath>

namespace Platform {

namespace {

// A part without a length, which only calls a function.
class Moment final : public MotionState {
public:
  Moment(Ref<Object> owner, Action action) : MotionState(std::move(owner), 0, Ease::Linear) {
    WhenStarted = std::move(action);
  }

private:
  void Prepare() override {}
  void Show(int, double, bool) override {}
  void Rewind() override {}
};

}

SequenceState::~SequenceState() {
  for (auto& part : parts_) part.Motion->Whole = nullptr;
}

void SequenceState::Add(double at, std::shared_ptr<MotionState> motion) {
  for (auto* whole = static_cast<MotionState*>(this); whole; whole = whole->Whole)
    if (whole == motion.get() || motion->Whole) throw std::logic_error("A motion can be part of one sequence only.");

  motion->Whole = this;
  motion->Measure();
  LatestStart = std::max(0.0, at);
  Length = std::max(Length, LatestStart + motion->Delay + motion->Span());
  parts_.push_back({std::move(motion), LatestStart});
  measured_ = false;
}

void SequenceState::AddCall(double at, Action action) { Add(at, std::make_shared<Moment>(Owner, std::move(action))); }

void SequenceState::Wait(double seconds) {
  if (!std::isfinite(Length)) return;
  LatestStart = Length;
  pauses_ = Length += std::max(seconds, 0.0);
}

// Computes the length before the sequence starts, because the parts may have been changed since they were added.
void SequenceState::Measure() {
  measured_ = true;
  Length = pauses_;
  stops_.clear();
  for (auto& part : parts_) {
    part.Motion->Measure();
    part.Start = part.At + part.Motion->Delay;
    part.End = part.Start + part.Motion->Span();
    Length = std::max(Length, part.End);
    stops_.insert(stops_.end(), {part.Start, part.End});
  }
  std::ranges::sort(stops_);
}

void SequenceState::Show(int pass, double position, bool quiet) {
  if (pass < Pass) {  // the sequence is a part of one that runs backwards
    Rewind();
    Pass = 0;
  }
  while (Pass < pass) {
    bool back = Backwards(Pass);
    if (!Play(back ? 0 : Length, quiet || back)) return;
    if (!Backwards(++Pass) && !Play(BeforeStart, true)) return;
  }
  Play(Shaped(position), quiet || Backwards(pass));
}

double SequenceState::Shaped(double position) const {
  if (Length == 0) return 0;
  if (!std::isfinite(Length) || (Shape == Ease::Linear && !OwnShape))
    return Backwards(Pass) ? Length - position : position;
  return Length * std::clamp(Done(position), 0.0f, 1.0f);
}

// Returns false if it didn't arrive at `to`, because a function that was called on the way has moved the sequence.
bool SequenceState::Play(double to, bool quiet) {
  while (std::islessgreater(position_, to)) {
    if (!measured_) Measure();
    double stop = NextStop(to);
    Step(stop, quiet);
    if (Over || position_ != stop) return false;
  }
  return true;
}

double SequenceState::NextStop(double to) const {
  if (to > position_) {
    auto next = std::ranges::upper_bound(stops_, position_);
    return next == stops_.end() ? to : std::min(*next, to);
  }
  auto next = std::ranges::lower_bound(stops_, position_);
  return next == stops_.begin() ? to : std::max(*std::prev(next), to);
}

// The running parts move first, so that a part that starts now reads the values that they leave.
void SequenceState::Step(double to, bool quiet) {
  bool forwards = to > position_;
  position_ = to;
  for (bool starting : {false, true})
    for (size_t i = 0; i < parts_.size() && position_ == to && !Over; i++)
      if (parts_[i].Motion->NotBegun() == starting) Lead(parts_[i], to, forwards, quiet);
}

// `part` may be invalid when this returns, because a called function may add parts.
void SequenceState::Lead(const Part& part, double to, bool forwards, bool quiet) {
  auto& motion = *part.Motion;
  if (forwards && part.Start <= to && !motion.AtEnd())
    motion.Reach(to < part.End ? to - part.Start : motion.Span(), quiet);
  else if (!forwards && part.End > to && !motion.NotBegun())
    motion.Reach(to < part.Start ? -1 : to - part.Start, quiet);
}

void SequenceState::EndParts() {
  for (size_t i = 0; i < parts_.size(); i++) parts_[i].Motion->End();
}

void SequenceState::EndOrphans() {
  MotionState::EndOrphans();
  for (size_t i = 0; i < parts_.size(); i++) parts_[i].Motion->EndOrphans();
}

void SequenceState::StopRepeating() {
  MotionState::StopRepeating();
  for (auto& part : parts_) part.Motion->StopRepeating();
  Measure();
}

}
