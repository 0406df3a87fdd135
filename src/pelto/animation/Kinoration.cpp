/*
 * Builds timelines out of segments laid end to end and plays several of them together as one pass
 * that can loop. Start values are written separately by `SetupInitialState`, while playing only
 * adds motions to a sequence. Each motion reads and writes through the animator's shared driven
 * values, which take care of the resting value. Times are authored in unscaled seconds and divided
 * by `TimeScale` when the motions are made.
 */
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
    // Keeps the old value until the very end: at 0.99 it is still `from`.
    return part < 1 ? from : to;
  } else if constexpr (std::same_as<V, DsSolidColors>) {
    return {Between(from.FillColor, to.FillColor, part), Between(from.OutlineColor, to.OutlineColor, part)};
  } else if constexpr (requires(V v) { v.BlendComponent(to, part); }) {
    // Returns the target itself at the end, so the final value equals it exactly and isn't a
    // blend.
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
Timeline<V>& Timeline<V>::Of(AnimatedObject object) {
  object_ = std::move(object);
  return *this;
}

template <class V>
Timeline<V>& Timeline<V>::From(V start) {
  startingValue_ = std::move(start);
  return *this;
}

template <class V>
Timeline<V>& Timeline<V>::To(V target, float seconds, Ease ease) {
  // The segment starts at the length so far: `To(a, 0.2f).Wait(0.1f).To(b, 0.3f)` gives delays of
  // 0 and 0.3 and a length of 0.6. Values that switch get a linear ease, as one that overshoots,
  // such as OutBack, passes 1 early and would switch them too soon.
  segments_.push_back({.Target = std::move(target),
                       .Delay = length_,
                       .Duration = seconds,
                       .EaseType = Switches<V> ? Ease::Linear : ease});
  return Wait(seconds);
}

template <class V>
Timeline<V>& Timeline<V>::To(V target, float seconds, Curve curve) {
  // The default ease set here is unused, because `Play` prefers the curve.
  To(std::move(target), seconds);
  segments_.back().AnimationCurve = std::move(curve);
  return *this;
}

template <class V>
Timeline<V>& Timeline<V>::By(V way, float seconds, Ease ease)
  requires Arithmetic<V>
{
  To(way, seconds, ease);
  segments_.back().Relative = true;
  return *this;
}

template <class V>
Timeline<V>& Timeline<V>::Wait(float seconds) {
  length_ += seconds;
  return *this;
}

template <class V>
Timeline<V>& Timeline<V>::Absolute() {
  // Changes only this timeline's copy of the property, not the shared constant.
  property_.Relation = Relation::Absolute;
  return *this;
}

template <class V>
std::shared_ptr<DrivenValue<V>> Timeline<V>::Driven(Kinorator& animator, const KinorationAttrs& attrs) const {
  bool ignored = (attrs.IgnorePosition && property_.Transform == Transform::Position) ||
                 (attrs.IgnoreRotation && property_.Transform == Transform::Rotation) ||
                 (attrs.IgnoreScale && property_.Transform == Transform::Scale);
  // The timeline's own object comes before the one in the attributes. If that is empty too, its
  // `In` gives the animator's node.
  auto* object = ignored ? nullptr : (object_ ? object_ : attrs.Object).In(animator);
  return object ? animator.Driven.Find(property_, *object) : nullptr;
}

// Scales only relative movements: an offset of -20 with a `TransformScale` of 0.5 becomes -10. An
// absolute value is a fixed destination and stays as it is.
template <class V>
V Timeline<V>::Scaled(const V& value, const KinorationAttrs& attrs) const {
  if constexpr (Arithmetic<V>)
    if (property_.Transform != Transform::None && property_.Relation != Relation::Absolute)
      return value * attrs.TransformScale;
  return value;
}

template <class V>
void Timeline<V>::SetStartValue(Kinorator& animator, const KinorationAttrs& attrs) const {
  if (!startingValue_) return;
  if (auto value = Driven(animator, attrs)) value->Put(Scaled(*startingValue_, attrs), property_.Relation);
}

template <class V>
void Timeline<V>::Play(Kinorator& animator, const KinorationAttrs& attrs, const Sequence& part) const {
  auto value = Driven(animator, attrs);
  if (!value) return;

  // Each segment takes its start value when it begins, so it carries on from wherever the previous
  // one left the property.
  for (auto& segment : segments_) {
    // A relative target is a distance: from 5, `By(10, ...)` is at 10 halfway and at 15 at the
    // end.
    bool relative = segment.Relative;
    auto motion = Motion::Start(MakeValueMotion(
        *value->Owner(), segment.Duration / attrs.TimeScale,
        [value, relation = property_.Relation] { return value->Amount(relation); },
        [value, relation = property_.Relation](const V& now) { value->Put(now, relation); },
        [=, to = Scaled(segment.Target, attrs)](const V& from, float done) {
          if constexpr (Arithmetic<V>)
            if (relative) return from + to * done;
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

// The copy shares the timelines, which are const, and the original keeps its own loop count.
Kinoration Kinoration::Loop(int times) const {
  auto looped = *this;
  looped.loops_ = times;
  return looped;
}

float Kinoration::PassLength() const {
  float length = 0;
  for (auto& timeline : timelines_) length = std::max(length, timeline->Length());
  return length;
}

// An endless loop counts as one pass.
float Kinoration::GetTotalDuration() const { return PassLength() * float(std::max(loops_, 1)); }

bool Kinoration::Drives(Transform transform) const {
  return std::ranges::any_of(timelines_, [=](auto& timeline) { return timeline->Drives(transform); });
}

void Kinoration::SetupInitialState(Kinorator& animator, const KinorationAttrs& attrs) const {
  for (auto& timeline : timelines_) timeline->SetStartValue(animator, attrs);
}

void Kinoration::Play(Kinorator& animator, const KinorationAttrs& attrs, const Sequence& part) const {
  Sequence pass(animator);
  // Makes the pass as long as its longest timeline. A `Wait` at the end of a timeline adds no
  // motion, so without this line a loop would restart too early.
  pass.Wait(PassLength() / attrs.TimeScale);
  for (auto& timeline : timelines_) timeline->Play(animator, attrs, pass);
  part.Insert(0, pass.Loop(loops_));
}

}
