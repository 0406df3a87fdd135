/*
 * Runs the life of an animation, from the request to the result its caller awaits. PlayAnimation
 * gives each run a new id, and Join lets the derived class fill the sequence between the start and
 * complete signals. Finish then compares ids to tell whether the run was replaced. Initial states
 * take a separate path: groups hand them down to members, and Started applies them unless an
 * animation already has.
 */
#include "pelto/animation/KinoratorBase.h"

#include "platform/frame/Wait.h"
#include "platform/layout/Layout.h"

namespace Pelto {

namespace {

// Completes at the end of the frame, so that a loop around PlayAnimation can't freeze the game.
Task<bool> AtEndOfFrame(bool result) {
  co_await EndOfFrame();
  co_return result;
}

Task<> IgnoreResult(Task<bool> task) { co_await task; }

}

Task<> Playing::OrInterrupted() const { return IgnoreResult(*this); }

Playing KinoratorBase::PlayAnimation(KinorationPreset preset, float delay) {
  if (Gone()) throw DestroyedObjectError("What is gone can't be animated.");
  // A refusal leaves lastId_ alone, so the running animation still reports true.
  if (WaitCompleteBeforePlaying && playing_.Active()) return AtEndOfFrame(false);
  // An inactive node skips the steps and OnStart, but still reports completion, so callers that
  // wait for it go on.
  if (!Owner().IsActive()) {
    OnComplete.Emit(preset);
    return AtEndOfFrame(true);
  }

  // Shared by all animators, so an id from a group can't equal one from a member's own animation.
  static int ids = 0;
  lastId_ = ++ids;
  LayoutNow();  // resting values are read from the final layout
  Sequence whole(*this);
  playing_ = whole.After(delay);
  Join(preset, whole, lastId_);
  return Finish(whole, lastId_);
}

void KinoratorBase::Join(KinorationPreset preset, const Sequence& part, int playingAnimationId) {
  // Listeners are looked for while the sequence is built. If there are none yet, one added during
  // the animation isn't told about it.
  if (OnStart.HasListeners()) part.Call([this, preset] { OnStart.Emit(preset); });
  SetupAnimation(preset, part, playingAnimationId);
  if (OnComplete.HasListeners()) part.Call([this, preset] { OnComplete.Emit(preset); });
}

Task<bool> KinoratorBase::Finish(Motion whole, int id) {
  co_await whole;
  if (Gone()) co_return false;
  // A replacement has changed lastId_ by now, and Kill has set it to 0, which is no run's id.
  if (id == lastId_) co_return true;
  co_return co_await AtEndOfFrame(false);  // the replacing animation starts first
}

void KinoratorBase::Kill() {
  lastId_ = 0;  // routines that wait for the animation learn that it was interrupted
  playing_.Kill();
}

void KinoratorBase::SetInitialStateOf(KinoratorBase& member, KinorationPreset initial) const {
  member.InitialStateKinorationPreset = initial;
  member.SetupInitialStateOnAwake = SetupInitialStateOnAwake;
  member.PlayOnStart = false;
  // Makes Created skip its own propagation, so a nested group doesn't hand down its preset a
  // second time.
  member.initialStateFromGroup_ = true;
  // Passes the preset on at once, through nested groups down to their members.
  member.PropagateInitialState();
}

void KinoratorBase::Created() {
  if (!initialStateFromGroup_) PropagateInitialState();
}

void KinoratorBase::Started() {
  if (PlayOnStart) {
    PlayAnimation(InitialStateKinorationPreset);
  } else if (SetupInitialStateOnAwake && !initialStateApplied_) {
    LayoutNow();
    SetupInitialState(InitialStateKinorationPreset);
  }
}

void KinoratorBase::SetDynamicAnimation(AnimationTarget to, std::function<void()> onEachTargetReached) {
  SetDynamicAnimation({.To = std::move(to), .OnEachTargetReached = std::move(onEachTargetReached)});
}
void KinoratorBase::SetDynamicAnimation(AnimationTarget from, AnimationTarget to,
                                        std::function<void()> onEachTargetReached) {
  SetDynamicAnimation(
      {.From = std::move(from), .To = std::move(to), .OnEachTargetReached = std::move(onEachTargetReached)});
}
void KinoratorBase::SetDynamicAnimation(float from, float to, std::function<void(float)> updatedFloatValue) {
  SetDynamicAnimation({.FromValue = from, .ToValue = to, .UpdatedFloatValue = std::move(updatedFloatValue)});
}
void KinoratorBase::SetDynamicAnimation(int from, int to, std::function<void(int)> updatedIntValue) {
  // The range is kept as floats, which hold whole numbers exactly up to 16,777,216.
  SetDynamicAnimation({.FromValue = float(from), .ToValue = float(to), .UpdatedIntValue = std::move(updatedIntValue)});
}

}
