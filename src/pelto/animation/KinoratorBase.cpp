#include "pelto/animation/KinoratorBase.h"

#include "platform/frame/Wait.h"
#include "platform/layout/Layout.h"
#include "platform/object/Guarded.h"

namespace Pelto {

namespace {

// Never within the call: who plays it again and again must not stop the game.
Task<bool> WithThisFrame(bool result) {
  co_await EndOfFrame();
  co_return result;
}

}

Playing KinoratorBase::PlayAnimation(KinorationPreset preset, float delay) {
  if (Gone()) throw DestroyedObjectError("What is gone can't be animated.");
  if (WaitCompleteBeforePlaying && Whole.Active()) return WithThisFrame(false);
  if (!Owner().IsActive()) {
    OnComplete.Emit(preset);
    return WithThisFrame(true);
  }

  static int ids = 0;
  LastId = ++ids;
  LayoutNow();  // so that everything knows where it rests
  Sequence whole(*this);
  Whole = whole.After(delay);
  Join(preset, whole, LastId);
  return Finish(whole, LastId);
}

void KinoratorBase::Join(KinorationPreset preset, const Sequence& part, int playingAnimationId) {
  if (OnStart.HasListeners()) part.Call([this, preset] { OnStart.Emit(preset); });
  SetupAnimation(preset, part, playingAnimationId);
  if (OnComplete.HasListeners()) part.Call([this, preset] { OnComplete.Emit(preset); });
}

Task<bool> KinoratorBase::Finish(Motion whole, int id) {
  co_await whole;
  if (Gone()) co_return false;
  if (id == LastId) co_return true;
  co_return co_await WithThisFrame(false);  // the one that took its place begins first
}

void KinoratorBase::Lead(KinoratorBase& member, KinorationPreset initial) const {
  member.InitialStateKinorationPreset = initial;
  member.SetupInitialStateOnAwake = SetupInitialStateOnAwake;
  member.PlayOnStart = false;
  member.InitialStateOverridenAlready = true;
  member.PropagateInitialState();
}

void KinoratorBase::Created() {
  if (!InitialStateOverridenAlready) PropagateInitialState();
}

void KinoratorBase::Started() {
  if (PlayOnStart) {
    PlayAnimation(InitialStateKinorationPreset);
  } else if (SetupInitialStateOnAwake && !InitialStateSetOnce) {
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
  SetDynamicAnimation({.FromValue = float(from), .ToValue = float(to), .UpdatedIntValue = std::move(updatedIntValue)});
}

}
