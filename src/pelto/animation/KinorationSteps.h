#pragma once
#include "pelto/animation/Kinoration.h"
#include "pelto/animation/KinorationBase.h"
#include "pelto/design/DsLayoutChanger.h"
#include "platform/scene/Canvas.h"
#include "platform/scene/ParticleSystem.h"

namespace Pelto {

enum class MoveFromBorderDirections { FromUp, FromLeft, FromDown, FromRight, ToUp, ToLeft, ToDown, ToRight };

class SpecialMoveFromBorder : public KinorationBase {
public:
  explicit SpecialMoveFromBorder(MoveFromBorderDirections where, float seconds = 0.3f, float beyondEdge = 0,
                                 Ease ease = Ease::OutQuad)
      : direction_(where), duration_(seconds), beyondEdge_(beyondEdge), ease_(ease) {}

  float GetTotalDuration() const override { return duration_; }
  void SetupInitialState(Kinorator&, const KinorationAttrs&) const override;
  void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const override;

private:
  MoveFromBorderDirections direction_;
  float duration_, beyondEdge_;
  Ease ease_;
};

// Different eases for X and Y make an arc.
struct MoveToTargetAnimationCurves {
  Ease X = Ease::InOutQuad, Y = Ease::InOutQuad;
};

struct MoveToTarget {
  float Delay = 0, Duration = 0.5f;
  bool DurationByDistance = false;  // if true, the duration is the time for one unit of distance
  std::vector<MoveToTargetAnimationCurves> MoveToTargetAnimationCurveList{{}};  // one is picked at random
};

// Moves the node to the target that SetDynamicAnimation has set.
class DynamicPositionKinoration : public KinorationBase {
public:
  explicit DynamicPositionKinoration(MoveToTarget settings = {}) : settings_(std::move(settings)) {}

  float GetTotalDuration() const override { return settings_.Duration; }
  void SetupInitialState(Kinorator&, const KinorationAttrs&) const override;
  void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const override;

private:
  MoveToTarget settings_;
};

// Counts between the values from SetDynamicAnimation, and loops an animation meanwhile.
class DynamicValueKinoration : public KinorationBase {
public:
  DynamicValueKinoration(float amountPerLoop, float loopDuration, Kinoration loop)
      : amountPerLoop_(amountPerLoop), loopDuration_(loopDuration), loop_(std::move(loop)) {}

  float GetTotalDuration() const override { return loop_.GetTotalDuration(); }
  bool Drives(Transform transform) const override { return loop_.Drives(transform); }
  void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const override;

private:
  float amountPerLoop_, loopDuration_;
  Kinoration loop_;
};

enum class ImageChangeType { Default, Scale, Fade };

struct LayoutTransition {
  float SpDuration = 0.3f;
  float Delay = 0;  // seconds between one node and the next
  Ease EaseType = Ease::OutQuad;
  Pelto::ImageChangeType ImageChangeType = ImageChangeType::Default;  // how an icon is replaced
};

// Changes a DsLayoutChanger to another layout, with a tween for every setting.
class DsLayoutChange : public KinorationBase {
public:
  DsLayoutChange(DsLayoutChanger&, std::string layout, LayoutTransition = {});

  void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const override;

private:
  Ref<DsLayoutChanger> changer_;
  std::string layoutName_;
  LayoutTransition settings_;
};

// Calls a function.
class EngineEvent : public KinorationBase {
public:
  explicit EngineEvent(std::function<void()> action) : action_(std::move(action)) {}

  void Play(Kinorator&, const KinorationAttrs&, const Sequence& part) const override { part.Call(action_); }

private:
  std::function<void()> action_;
};

EngineEvent EngineParticles(ParticleSystem&, bool play = true);
EngineEvent CanvasOrder(Canvas&, int sortingOrder, bool overrideSorting = true);

// At the start of the animation, resets every property that this animator has moved to its resting value.
class ResetTransformOnInit : public KinorationBase {
public:
  void SetupInitialState(Kinorator&, const KinorationAttrs&) const override;
  void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const override {}
};

}
