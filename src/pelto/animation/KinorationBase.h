#pragma once
#include <memory>
#include <optional>
#include <vector>

#include "pelto/animation/AnimatedObject.h"
#include "platform/motion/Sequence.h"

namespace Pelto {

// For fitting an animation that others use too.
struct KinorationAttrs {
  float TimeScale = 1;       // how much faster it runs
  float TransformScale = 1;  // how much further things move, turn and grow
  bool IgnorePosition = false, IgnoreRotation = false, IgnoreScale = false;
  std::optional<float> SpDuration;  // when the next step begins, if not at the end of this one
  AnimatedObject Object;            // what is moved, if not the thing that plays it
};

// Something that can be done with a thing on the screen: authored once, played as often as wanted.
class KinorationBase {
public:
  virtual ~KinorationBase() = default;

  virtual float GetTotalDuration() const { return 0; }  // unhurried; the next step begins then
  // Puts everything where it is before this begins.
  virtual void SetupInitialState(Kinorator&, const KinorationAttrs&) const {}
  virtual void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const = 0;
};

// One step of an animation.
struct KinorationSetup {
  template <std::derived_from<KinorationBase> K>
  KinorationSetup(K kinoration, KinorationAttrs attrs = {})
      : Kinoration(std::make_shared<K>(std::move(kinoration))), Attrs(attrs) {}

  float Duration() const;

  std::shared_ptr<const KinorationBase> Kinoration;
  KinorationAttrs Attrs;
};

// What a thing does on one occasion: `PopIn()`, or several steps one after the other: `{PopIn(), PlayParticles(stars)}`
struct KinorationPresetSetup {
  KinorationPresetSetup() = default;
  KinorationPresetSetup(std::initializer_list<KinorationSetup> steps) : KinorationSetupList(steps) {}
  template <std::derived_from<KinorationBase> K>
  KinorationPresetSetup(K only) : KinorationSetupList{KinorationSetup(std::move(only))} {}

  explicit operator bool() const { return !KinorationSetupList.empty(); }

  std::vector<KinorationSetup> KinorationSetupList;
};

}
