/*
 * Describes animations as reusable data: typed timelines for single properties, grouped to run in
 * parallel. The builder calls on a timeline append to it in order and return it for chaining. Once
 * wrapped, a timeline is const and shared, so the animator and attributes are passed in at play
 * time and one description can serve several animators.
 */
#pragma once
#include "pelto/animation/DataType.h"
#include "pelto/animation/KinorationBase.h"

namespace Pelto {

template <class V>
class DrivenValue;

// Hides the value type, so that one animation can hold timelines of floats, vectors and colours
// together.
class TimelineBase {
public:
  virtual ~TimelineBase() = default;
  virtual float Length() const = 0;
  virtual bool Drives(Transform) const = 0;
  virtual void SetStartValue(Kinorator&, const KinorationAttrs&) const = 0;
  virtual void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const = 0;
};

// The values of one property over time: `Timeline(DataType::Fade).From(0).To(1, 0.2f)`
template <class V>
class Timeline final : public TimelineBase {
public:
  explicit Timeline(const Property<V>& property) : property_(property) {}

  Timeline& Of(AnimatedObject object);  // `Timeline(DataType::Fade).Of("Icon")`
  Timeline& From(V start);              // applied at PlayAnimation, before any delay
  Timeline& To(V target, float seconds, Ease = Ease::OutQuad);
  Timeline& To(V target, float seconds, Curve);
  Timeline& By(V way, float seconds, Ease = Ease::OutQuad)  // relative to its value when the segment starts
    requires Arithmetic<V>;
  Timeline& Wait(float seconds);
  Timeline& Absolute();  // the values are not relative to the resting value

  float Length() const override { return length_; }
  bool Drives(Transform transform) const override { return property_.Transform == transform; }
  void SetStartValue(Kinorator&, const KinorationAttrs&) const override;
  void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const override;

private:
  struct Segment {
    // The value to reach, or the distance to go if `Relative` is set.
    V Target;
    // In seconds before `TimeScale`, with the delay counted from the start of the timeline.
    float Delay, Duration;
    Ease EaseType;
    // Takes the place of `EaseType` when set.
    std::optional<Curve> AnimationCurve;
    bool Relative = false;
  };
  // Null if the attributes ignore this kind of transform, the object isn't found or it lacks the
  // property.
  std::shared_ptr<DrivenValue<V>> Driven(Kinorator&, const KinorationAttrs&) const;
  V Scaled(const V&, const KinorationAttrs&) const;

  Property<V> property_;
  AnimatedObject object_;
  std::optional<V> startingValue_;
  std::vector<Segment> segments_;
  // Where the next segment will start, waits included.
  float length_ = 0;
};

class TimelineData {
public:
  // Left implicit so that timelines of different types can be listed directly in a Kinoration's
  // braces.
  template <class V>
  TimelineData(Timeline<V> timeline) : timeline_(std::make_shared<Timeline<V>>(std::move(timeline))) {}
  const TimelineBase* operator->() const { return timeline_.get(); }

private:
  std::shared_ptr<const TimelineBase> timeline_;
};

// Timelines that run at the same time.
//
//   Kinoration PopIn(float seconds) {
//     return {Timeline(DataType::Scale).From({0.7f, 0.7f}).To({1, 1}, seconds, Ease::OutBack),
//             Timeline(DataType::Fade).From(0).To(1, seconds / 2)};
//   }
class Kinoration : public KinorationBase {
public:
  Kinoration(std::initializer_list<TimelineData> timelines) : timelines_(timelines) {}

  Kinoration Loop(int times = -1) const;  // below 0: for ever

  float GetTotalDuration() const override;
  bool Drives(Transform) const override;
  void SetupInitialState(Kinorator&, const KinorationAttrs&) const override;
  void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const override;

private:
  // The length of the longest timeline, before loops and `TimeScale`.
  float PassLength() const;

  std::vector<TimelineData> timelines_;
  int loops_ = 1;
};

}
