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
  motion->Seen = advancing_;  // one that follows another loses no frame
  running_.push_back(std::move(motion));
}

// Those that are added meanwhile have their first turn in the next frame.
void MotionList::Advance(const Clock& time) {
  advancing_ = true;
  for (size_t i = 0, count = running_.size(); i < count; i++) {
    auto& motion = *running_[i];
    if (!motion.Paused && !motion.Whole) motion.Advance(motion.RealTime ? time.RealDelta() : time.Delta());
  }
  advancing_ = false;
  ForgetEnded();
}

// The destructors of their callbacks' captures may start or end motions, so they run after the list is consistent.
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
  // What follows the last of them is finished as well, unless they start each other for ever.
  constexpr size_t Most = 10'000;
  for (size_t i = 0; i < std::min(running_.size(), Most); i++) {
    auto motion = running_[i];
    bool arrives = RunsByItself(motion) && !motion->Paused && motion->Span() < MotionState::Endless;
    if (arrives && BelongsBelow(top, *motion)) motion->Complete();
  }
}

}
