#pragma once
#include "pelto/animation/Kinoration.h"
#include "pelto/animation/KinorationBase.h"
#include "pelto/design/DsLayoutChanger.h"
#include "platform/scene/Canvas.h"
#include "platform/scene/ParticleSystem.h"

// What animations can do besides changing values.
namespace Pelto {

enum class MoveFromBorderDirections { FromUp, FromLeft, FromDown, FromRight, ToUp, ToLeft, ToDown, ToRight };

// In from beyond an edge of what it lies in, or out over it.
class SpecialMoveFromBorder : public KinorationBase {
public:
  explicit SpecialMoveFromBorder(MoveFromBorderDirections where, float seconds = 0.3f, float beyondEdge = 0,
                                 Ease ease = Ease::OutQuad)
      : Where(where), BorderAnimDuration(seconds), BorderAnimOffset(beyondEdge), EaseType(ease) {}

  float GetTotalDuration() const override { return BorderAnimDuration; }
  void SetupInitialState(Kinorator&, const KinorationAttrs&) const override;
  void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const override;

private:
  MoveFromBorderDirections Where;
  float BorderAnimDuration, BorderAnimOffset;
  Ease EaseType;
};

// Different ones for the two directions make an arc.
struct MoveToTargetAnimationCurves {
  Ease X = Ease::InOutQuad, Y = Ease::InOutQuad;
};

struct MoveToTarget {
  float Delay = 0, Duration = 0.5f;
  bool DurationByDistance = false;                                              // then it is the time for one unit
  std::vector<MoveToTargetAnimationCurves> MoveToTargetAnimationCurveList{{}};  // one of them, by chance
};

// To the target that the animator was given last, and it stays there.
class DynamicPositionKinoration : public KinorationBase {
public:
  explicit DynamicPositionKinoration(MoveToTarget how = {}) : How(std::move(how)) {}

  float GetTotalDuration() const override { return How.Duration; }
  void SetupInitialState(Kinorator&, const KinorationAttrs&) const override;
  void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const override;

private:
  MoveToTarget How;
};

// Counts from one value to the other that the animator was given last, and repeats a movement as long.
class DynamicValueKinoration : public KinorationBase {
public:
  DynamicValueKinoration(float amountPerLoop, float loopDuration, Kinoration loop)
      : AmountPerLoop(amountPerLoop), LoopDuration(loopDuration), Pass(std::move(loop)) {}

  float GetTotalDuration() const override { return Pass.GetTotalDuration(); }
  void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const override;

private:
  float AmountPerLoop, LoopDuration;
  Kinoration Pass;
};

enum class ImageChangeType { Default, Scale, Fade };

struct LayoutTransition {
  float SpDuration = 0.3f;
  float Delay = 0;  // from one thing to the next
  Ease EaseType = Ease::OutQuad;
  Pelto::ImageChangeType ImageChangeType = ImageChangeType::Default;  // how another icon comes
};

// Leads to another layout, and all that looks different there with it.
class DsLayoutChange : public KinorationBase {
public:
  DsLayoutChange(DsLayoutChanger&, std::string layout, LayoutTransition = {});

  void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const override;

private:
  Ref<DsLayoutChanger> Changer;
  std::string LayoutName;
  LayoutTransition How;
};

// Something is done, in no time.
class EngineEvent : public KinorationBase {
public:
  explicit EngineEvent(std::function<void()> action) : Action(std::move(action)) {}

  void Play(Kinorator&, const KinorationAttrs&, const Sequence& part) const override { part.Call(Action); }

private:
  std::function<void()> Action;
};

EngineEvent EngineParticles(ParticleSystem&, bool play = true);
EngineEvent CanvasOrder(Canvas&, int sortingOrder, bool overrideSorting = true);

// Before all else, every value that this animator has ever moved goes back to where it rests.
class ResetTransformOnInit : public KinorationBase {
public:
  void SetupInitialState(Kinorator&, const KinorationAttrs&) const override;
  void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const override {}
};

}
