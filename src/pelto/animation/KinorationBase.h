#pragma once
#include <memory>
#include <optional>
#include <vector>

#include "pelto/animation/AnimatedObject.h"
#include "platform/motion/Sequence.h"

namespace Pelto {

enum class Transform;

struct KinorationAttrs {
  float TimeScale = 1;       // 2 runs twice as fast
  float TransformScale = 1;  // multiplies how far things move, turn and grow
  bool IgnorePosition = false, IgnoreRotation = false, IgnoreScale = false;
  std::optional<float> SpDuration;  // seconds until the next step begins; by default it begins when this one ends
  AnimatedObject Object;            // default: the animator's node
};

// The base of animation steps. A step holds no play state, so it can be played any number of times.
class KinorationBase {
public:
  virtual ~KinorationBase() = default;

  virtual float GetTotalDuration() const { return 0; }  // at TimeScale 1; the next step begins then
  virtual void SetupInitialState(Kinorator&, const KinorationAttrs&) const {}
  virtual void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const = 0;

  virtual bool Drives(Transform) const { return false; }
  bool HasTransformPositionAnimation() const;
  bool HasTransformRotationAnimation() const;
  bool HasTransformScaleAnimation() const;
  bool HasTransformAnimation() const;  // true if any of the three is set
};

struct KinorationSetup {
  template <std::derived_from<KinorationBase> K>
  KinorationSetup(K kinoration, KinorationAttrs attrs = {})
      : Kinoration(std::make_shared<K>(std::move(kinoration))), Attrs(attrs) {}

  float Duration() const;

  std::shared_ptr<const KinorationBase> Kinoration;
  KinorationAttrs Attrs;
};

// The steps of one preset: `PopIn()`, or several steps one after the other: `{PopIn(), EngineParticles(stars)}`
struct KinorationPresetSetup {
  KinorationPresetSetup() = default;
  KinorationPresetSetup(std::initializer_list<KinorationSetup> steps) : KinorationSetupList(steps) {}
  template <std::derived_from<KinorationBase> K>
  KinorationPresetSetup(K only) : KinorationSetupList{KinorationSetup(std::move(only))} {}

  explicit operator bool() const { return !KinorationSetupList.empty(); }

  std::vector<KinorationSetup> KinorationSetupList;
};

}
