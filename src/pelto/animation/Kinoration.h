#pragma once
#include "pelto/animation/DataType.h"
#include "pelto/animation/KinorationBase.h"

namespace Pelto {

template <class V>
class DrivenValue;

class TimelineBase {
public:
  virtual ~TimelineBase() = default;
  virtual float Length() const = 0;
  virtual void SetStartValue(Kinorator&, const KinorationAttrs&) const = 0;
  virtual void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const = 0;
};

// What one value does, piece by piece: `Timeline(DataType::Fade).From(0).To(1, 0.2f)`
template <class V>
class Timeline final : public TimelineBase {
public:
  explicit Timeline(const Property<V>& what) : What(what) {}

  Timeline& Of(AnimatedObject other);  // `Timeline(DataType::Fade).Of("Icon")`
  Timeline& From(V start);             // it is there from the moment on at which the whole animation is asked for
  Timeline& To(V target, float seconds, Ease = Ease::OutQuad);
  Timeline& To(V target, float seconds, Curve);
  Timeline& By(V way, float seconds, Ease = Ease::OutQuad)  // from where it is then
    requires Measured<V>;
  Timeline& Wait(float seconds);
  Timeline& Absolute();  // the values don't depend on where the thing rests

  float Length() const override { return End; }
  void SetStartValue(Kinorator&, const KinorationAttrs&) const override;
  void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const override;

private:
  struct Segment {
    V Target;
    float Delay, Duration;
    Ease EaseType;
    std::optional<Curve> AnimationCurve;
    bool FromThere = false;
  };
  std::shared_ptr<DrivenValue<V>> Driven(Kinorator&, const KinorationAttrs&) const;
  V Scaled(const V&, const KinorationAttrs&) const;

  Property<V> What;
  AnimatedObject Other;
  std::optional<V> StartingValue;
  std::vector<Segment> TimelineSegmentList;
  float End = 0;
};

class TimelineData {
public:
  template <class V>
  TimelineData(Timeline<V> timeline) : Kept(std::make_shared<Timeline<V>>(std::move(timeline))) {}
  const TimelineBase* operator->() const { return Kept.get(); }

private:
  std::shared_ptr<const TimelineBase> Kept;
};

// Values that change together.
//
//   Kinoration PopIn(float seconds) {
//     return {Timeline(DataType::Scale).From({0.7f, 0.7f}).To({1, 1}, seconds, Ease::OutBack),
//             Timeline(DataType::Fade).From(0).To(1, seconds / 2)};
//   }
class Kinoration : public KinorationBase {
public:
  Kinoration(std::initializer_list<TimelineData> timelines) : TimelineDataList(timelines) {}

  Kinoration Loop(int times = -1) const;  // below 0: for ever

  float GetTotalDuration() const override;
  void SetupInitialState(Kinorator&, const KinorationAttrs&) const override;
  void Play(Kinorator&, const KinorationAttrs&, const Sequence&) const override;

private:
  float PassLength() const;

  std::vector<TimelineData> TimelineDataList;
  int Loops = 1;
};

}
