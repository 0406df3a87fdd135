#include "platform/motion/MotionList.h"

#include "platform/frame/Clock.h"
#include "platform/motion/MotionState.h"
#include "platform/object/Node.h"

namespace Platform {

namespace {

bool RunsByItself(const std::shared_ptr<MotionState>& motion) { return !motion->Over && !motion->Whole; }

const Node* NodeOf(const Object* object) {
  if (auto* node = dynamic_cast<const Node*>(object)) return node;
  auto* part = dynamic_cast<const Component*>(object);
  return part ? &part->Owner() : nullptr;
}

bool BelongsBelow(const Node& top, const MotionState& motion) {
  auto* node = NodeOf(motion.Owner.Get());
  while (node && node != &top) node = node->Parent();
  return node != nullptr;
}

}

MotionList::MotionList() = default;
MotionList::~MotionList() = default;

void MotionList::Add(std::shared_ptr<MotionState> motion) {
  motion->Seen = advancing_;  // a motion that starts when another one ends loses no frame
  running_.push_back(std::move(motion));
}

// Motions that are added during this call are advanced in the next frame.
void MotionList::Advance(const Clock& time) {
  advancing_ = true;
  for (size_t i = 0, count = running_.size(); i < count; i++) {
    auto& motion = *running_[i];
    if (!motion.Paused && !motion.Whole) motion.Advance(motion.RealTime ? time.RealDelta() : time.Delta());
  }
  advancing_ = false;
  ForgetEnded();
}

// Destroying ended motions may start or end other motions, so the list must be consistent before.
void MotionList::ForgetEnded() {
  auto ended = std::ranges::stable_partition(running_, RunsByItself);
  std::vector<std::shared_ptr<MotionState>> forgotten(std::make_move_iterator(ended.begin()),
                                                      std::make_move_iterator(ended.end()));
  running_.erase(ended.begin(), ended.end());
}

void MotionList::EndOrphans() {
  for (size_t i = 0; i < running_.size(); i++) running_[i]->EndOrphans();
}

int MotionList::Count() const { return int(std::ranges::count_if(running_, RunsByItself)); }

bool MotionList::Busy(const Clock& time) const {
  return std::ranges::any_of(running_, [&](auto& motion) {
    return RunsByItself(motion) && !motion->Paused && (motion->RealTime || time.Scale > 0);
  });
}

void MotionList::KillAll() {
  for (size_t i = 0, count = running_.size(); i < count; i++)
    if (RunsByItself(running_[i])) running_[i]->End();
}

void MotionList::FinishBelow(const Node& top) {
  // Motions that start when another one ends are completed too. The limit stops those that start each other for ever.
  constexpr size_t Most = 10'000;
  for (size_t i = 0; i < std::min(running_.size(), Most); i++) {
    auto motion = running_[i];
    bool arrives = RunsByItself(motion) && !motion->Paused && motion->Span() < MotionState::Endless;
    if (arrives && BelongsBelow(top, *motion)) motion->Complete();
  }
}

}
