#pragma once
#include "pelto/animation/AnimationExtraAttr.h"
#include "pelto/animation/KinorationPreset.h"
#include "platform/motion/Sequence.h"
#include "platform/object/Node.h"
#include "platform/object/Signal.h"

namespace Pelto {

// `co_await` returns false if the animation was replaced or refused, or if its animator was destroyed.
class Playing : public Task<bool> {
public:
  Playing(Task<bool> task) : Task(std::move(task)) {}

  [[nodiscard("false if it was replaced or destroyed: test it, or await .OrInterrupted()")]] bool await_resume() const {
    return Task::await_resume();
  }
  // For code that continues however the animation ended: `co_await Panel->PlayAnimation(Intro).OrInterrupted();`
  Task<> OrInterrupted() const;
};

// Plays a node's animations by preset:
//   if (co_await Panel->PlayAnimation(KinorationPreset::Outro)) Close();
//
// A preset without steps is logged and ends with the frame. On an inactive node every preset ends with the frame.
class KinoratorBase : public Component {
public:
  Playing PlayAnimation(KinorationPreset, float delay = 0);
  // In seconds. A move to a dynamic target may take longer.
  virtual float GetAnimDuration(KinorationPreset) const = 0;

  // If true, a running animation isn't replaced, and new ones are refused.
  bool WaitCompleteBeforePlaying = false;

  // OnComplete is not emitted for an animation that is replaced.
  Signal<KinorationPreset> OnStart, OnComplete;

  // When the component starts, it applies this preset's starting values. A group sets this for its listed members.
  KinorationPreset InitialStateKinorationPreset = KinorationPreset::Intro;
  bool SetupInitialStateOnAwake = true;
  bool PlayOnStart = false;

  // Set the target of later moves, or the range of later counts. Setting one keeps the other.
  void SetDynamicAnimation(AnimationTarget to, std::function<void()> onEachTargetReached = {});
  void SetDynamicAnimation(AnimationTarget from, AnimationTarget to, std::function<void()> onEachTargetReached = {});
  void SetDynamicAnimation(float from, float to, std::function<void(float)> updatedFloatValue);
  void SetDynamicAnimation(int from, int to, std::function<void(int)> updatedIntValue);
  virtual void SetDynamicAnimation(const AnimationExtraAttr&) = 0;

  void Pause() { playing_.Pause(); }
  void Resume() { playing_.Play(); }
  void Kill();  // ends the running animation and leaves everything where it is

  virtual bool Plays(KinorationPreset) const = 0;  // true if the preset has steps
  // Groups call this: it adds the animator's part to an animation that several animators play together.
  void Join(KinorationPreset, const Sequence& part, int playingAnimationId);

protected:
  virtual void SetupAnimation(KinorationPreset, const Sequence& part, int playingAnimationId) = 0;
  virtual void SetupInitialState(KinorationPreset) {}
  virtual void PropagateInitialState() {}  // groups call SetInitialStateOf for their members
  void SetInitialStateOf(KinoratorBase& member, KinorationPreset initial) const;

  void Created() override;
  void Started() override;
  bool initialStateApplied_ = false;

private:
  Task<bool> Finish(Motion whole, int id);

  Motion playing_;
  int lastId_ = 0;
  bool initialStateFromGroup_ = false;
};

}
