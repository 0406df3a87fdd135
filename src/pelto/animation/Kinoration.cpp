#include "pelto/animation/Kinoration.h"

#include "pelto/animation/Kinorator.h"
#include "platform/motion/ValueMotion.h"

namespace Pelto {

namespace {

template <class V>
constexpr bool Switches = std::same_as<V, bool> || std::same_as<V, int>;

template <class V>
V Between(const V& from, const V& to, float part) {
  if constexpr (Switches<V>) {
    return part < 1 ? from : to;
  } else if constexpr (std::same_as<V, DsSolidColors>) {
    return {Between(from.FillColor, to.FillColor, part), Between(from.OutlineColor, to.OutlineColor, part)};
  } else if constexpr (requires(V v) { v.BlendComponent(to, part); }) {
    if (part == 1) return to;
    V now = from;
    now.BlendComponent(to, part);
    return now;
  } else {
    return Platform::Blend(from, to, part);
  }
}

}

template <class V>
Timeline<V>& Timeline<V>::Of(AnimatedObject other) {
  Other = std::move(other);
  return *this;
}

template <class V>
Timeline<V>& Timeline<V>::From(V start) {
  StartingValue = std::move(start);
  return *this;
}

template <class V>
Timeline<V>& Timeline<V>::To(V target, float seconds, Ease ease) {
  TimelineSegmentList.push_back({std::move(target), End, seconds, Switches<V> ? Ease::Linear : ease, {}, false});
  return Wait(seconds);
}

template <class V>
Timeline<V>& Timeline<V>::To(V target, float seconds, Curve curve) {
  To(std::move(target), seconds);
  TimelineSegmentList.back().AnimationCurve = std::move(curve);
  return *this;
}

template <class V>
Timeline<V>& Timeline<V>::By(V way, float seconds, Ease ease)
  requires Measured<V>
{
  To(way, seconds, ease);
  TimelineSegmentList.back().FromThere = true;
  return *this;
}

template <class V>
Timeline<V>& Timeline<V>::Wait(float seconds) {
  End += seconds;
  return *this;
}

template <class V>
Timeline<V>& Timeline<V>::Absolute() {
  What.Meant = Relation::AsItStands;
  return *this;
}

template <class V>
std::shared_ptr<DrivenValue<V>> Timeline<V>::Driven(Kinorator& animator, const KinorationAttrs& attrs) const {
  bool ignored = (attrs.IgnorePosition && What.Transform == Transform::Position) ||
                 (attrs.IgnoreRotation && What.Transform == Transform::Rotation) ||
                 (attrs.IgnoreScale && What.Transform == Transform::Scale);
  auto* object = ignored ? nullptr : (Other ? Other : attrs.Object).In(animator);
  return object ? animator.Driven.Find(What, *object) : nullptr;
}

template <class V>
V Timeline<V>::Scaled(const V& value, const KinorationAttrs& attrs) const {
  if constexpr (Measured<V>)
    if (What.Transform != Transform::None && What.Meant != Relation::AsItStands) return value * attrs.TransformScale;
  return value;
}

template <class V>
void Timeline<V>::SetStartValue(Kinorator& animator, const KinorationAttrs& attrs) const {
  if (!StartingValue) return;
  if (auto value = Driven(animator, attrs)) value->Put(Scaled(*StartingValue, attrs), What.Meant);
}

template <class V>
void Timeline<V>::Play(Kinorator& animator, const KinorationAttrs& attrs, const Sequence& part) const {
  auto value = Driven(animator, attrs);
  if (!value) return;

  for (auto& segment : TimelineSegmentList) {
    bool further = segment.FromThere;
    auto motion = Motion::Start(MakeValueMotion(
        *value->Owner(), segment.Duration / attrs.TimeScale,
        [value, meant = What.Meant] { return value->Amount(meant); },
        [value, meant = What.Meant](const V& now) { value->Put(now, meant); },
        [=, to = Scaled(segment.Target, attrs)](const V& from, float done) {
          if constexpr (Measured<V>)
            if (further) return from + to * done;
          return Between(from, to, done);
        }));
    if (segment.AnimationCurve)
      motion.With(*segment.AnimationCurve);
    else
      motion.With(segment.EaseType);
    part.Insert(segment.Delay / attrs.TimeScale, motion);
  }
}

template class Timeline<float>;
template class Timeline<Vec2>;
template class Timeline<bool>;
template class Timeline<int>;
template class Timeline<Color>;
template class Timeline<DsColorComponent>;
template class Timeline<DsSolidColors>;
template class Timeline<DsSolidComponent>;
template class Timeline<DsTextComponent>;

Kinoration Kinoration::Loop(int times) const {
  auto looped = *this;
  looped.Loops = times;
  return looped;
}

float Kinoration::PassLength() const {
  float length = 0;
  for (auto& timeline : TimelineDataList) length = std::max(length, timeline->Length());
  return length;
}

// What goes on for ever doesn't keep the next step waiting.
float Kinoration::GetTotalDuration() const { return PassLength() * float(std::max(Loops, 1)); }

void Kinoration::SetupInitialState(Kinorator& animator, const KinorationAttrs& attrs) const {
  for (auto& timeline : TimelineDataList) timeline->SetStartValue(animator, attrs);
}

void Kinoration::Play(Kinorator& animator, const KinorationAttrs& attrs, const Sequence& part) const {
  Sequence pass(animator);
  pass.Wait(PassLength() / attrs.TimeScale);
  for (auto& timeline : TimelineDataList) timeline->Play(animator, attrs, pass);
  part.Insert(0, pass.Loop(Loops));
}

}
