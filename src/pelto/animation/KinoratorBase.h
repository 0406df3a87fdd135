#pragma once
#include "pelto/animation/AnimationExtraAttr.h"
#include "pelto/animation/KinorationPreset.h"
#include "platform/motion/Sequence.h"
#include "platform/object/Node.h"
#include "platform/object/Signal.h"

namespace Pelto {

// An animation under way. `co_await` tells whether it came to its end: another one on the same object may have taken
// its place, or the object is gone. It goes on whether or not anyone waits.
class Playing : public Task<bool> {
public:
  Playing(Task<bool> task) : Task(std::move(task)) {}
};

// Plays the animations that are authored for a thing, by their occasion:
//
//   co_await Panel->PlayAnimation(KinorationPreset::Outro);
//
// One that nobody authored is logged and over with the frame, as is every one on a thing that isn't shown.
class KinoratorBase : public Component {
public:
  Playing PlayAnimation(KinorationPreset, float delay = 0);
  // How long it lasts; what is moved to a target may take longer.
  virtual float GetAnimDuration(KinorationPreset) const = 0;

  // While one plays, others are refused.
  bool WaitCompleteBeforePlaying = false;

  // For those who don't play it themselves. One that gives way to another never completes.
  Signal<KinorationPreset> OnStart, OnComplete;

  // At first everything is as this animation begins, and waits for it. A group decides that for the members
  // that it names.
  KinorationPreset InitialStateKinorationPreset = KinorationPreset::Intro;
  bool SetupInitialStateOnAwake = true;
  bool PlayOnStart = false;

  // Where the next moves go, and what the next counts count.
  void SetDynamicAnimation(AnimationTarget to, std::function<void()> onEachTargetReached = {});
  void SetDynamicAnimation(AnimationTarget from, AnimationTarget to, std::function<void()> onEachTargetReached = {});
  void SetDynamicAnimation(float from, float to, std::function<void(float)> updatedFloatValue);
  void SetDynamicAnimation(int from, int to, std::function<void(int)> updatedIntValue);
  virtual void SetDynamicAnimation(const AnimationExtraAttr&) = 0;

  void Pause() { Whole.Pause(); }
  void Resume() { Whole.Play(); }

  virtual bool Plays(KinorationPreset) const = 0;  // somebody has authored it
  // For groups: fills its own part of an animation that several play together.
  void Join(KinorationPreset, const Sequence& part, int playingAnimationId);

protected:
  virtual void SetupAnimation(KinorationPreset, const Sequence& part, int playingAnimationId) = 0;
  virtual void SetupInitialState(KinorationPreset) {}
  virtual void PropagateInitialState() {}  // groups `Lead` their members
  void Lead(KinoratorBase& member, KinorationPreset initial) const;

  void Created() override;
  void Started() override;
  bool InitialStateSetOnce = false;

private:
  Task<bool> Finish(Motion whole, int id);

  Motion Whole;
  int LastId = 0;
  bool InitialStateOverridenAlready = false;
};

}
