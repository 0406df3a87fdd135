/*
 * Implements the steps that need more than fixed timelines: moves across the parent's border,
 * moves to a target, counting, and plain function calls. SetupInitialState puts a node where its
 * step begins, and Play adds tweens to the sequence it is given. The tweens of both kinds of move
 * read their start and end only when they begin, so they continue from wherever the node is by
 * then. Target and count range come from the animator's DynamicAnimationExtraAttr, which has to be
 * set before playing.
 */
#include "pelto/animation/KinorationSteps.h"

#include "pelto/util/Lists.h"

#include "pelto/animation/Kinorator.h"
#include "platform/motion/Animate.h"

namespace Pelto {

namespace {

// A tweened value whose end is computed when the tween starts.
struct Way {
  // Now changes with each mix, while End is carried along unchanged.
  float Now, End;
};

// Runs begin for the two ends, then hands put the value between them. With Now 10 and End 30, put
// gets 20 when done is 0.5.
Motion Along(Object& owner, float seconds, Ease ease, std::function<Way()> begin, std::function<void(float)> put) {
  return Motion::Start(
             MakeValueMotion(
                 owner, seconds, std::move(begin), [put = std::move(put)](const Way& way) { put(way.Now); },
                 [](const Way& way, float done) { return Way{way.Now + (way.End - way.Now) * done, way.End}; }))
      .With(ease);
}

using Directions = MoveFromBorderDirections;

// Relies on the enum's order: the four From directions come before the four To directions.
bool ComesIn(Directions where) { return where <= Directions::FromRight; }

const Property<float>& AxisOf(Directions where) {
  switch (where) {
    case Directions::FromUp:
    case Directions::FromDown:
    case Directions::ToUp:
    case Directions::ToDown: return DataType::AnchoredPositionY;
    default: return DataType::AnchoredPositionX;
  }
}

// Gives the shift that takes the node from its present place to just outside its parent, with a
// gap of beyondEdge. If the parent spans 0 to 100 and the node 40 to 60, FromUp with a gap of 5
// gives 105 - 40 = 65, so the node then spans 105 to 125.
float DistanceOut(Node& node, Directions where, float beyondEdge) {
  Rect room = node.Parent()->Place.Area();
  Rect thing = node.Place.AreaIn(node.Parent()->Place);
  switch (where) {
    case Directions::FromUp:
    case Directions::ToUp: return room.Max().Y + beyondEdge - thing.Y;
    case Directions::FromRight:
    case Directions::ToRight: return room.Max().X + beyondEdge - thing.X;
    case Directions::FromDown:
    case Directions::ToDown: return room.Y - beyondEdge - thing.Max().Y;
    default: return room.X - beyondEdge - thing.Max().X;
  }
}

}

void SpecialMoveFromBorder::SetupInitialState(Kinorator& animator, const KinorationAttrs& attrs) const {
  auto* node = attrs.Object.In(animator);
  // Moves that leave have no starting place of their own: they begin where the node is.
  if (!node || !ComesIn(direction_)) return;
  auto value = animator.Driven.Find(AxisOf(direction_), *node);
  // DistanceOut measures the node's present place, so the node must be back at rest first.
  // Otherwise an offset left by an earlier animation would be counted in the distance.
  value->Reset();
  value->Put(DistanceOut(*node, direction_, beyondEdge_), Relation::AddedToRest);
}

void SpecialMoveFromBorder::Play(Kinorator& animator, const KinorationAttrs& attrs, const Sequence& part) const {
  auto* node = attrs.Object.In(animator);
  if (!node) return;
  auto value = animator.Driven.Find(AxisOf(direction_), *node);
  // Coming in ends at offset 0, the resting place. Going out adds the remaining distance to the
  // present offset: at offset 10 with 65 to go, the end is 75. The fields are copied, so the tween
  // doesn't depend on this step object.
  auto begin = [value, node, where = direction_, beyond = beyondEdge_, comesIn = ComesIn(direction_)] {
    float now = value->Amount(Relation::AddedToRest);
    return Way{now, comesIn ? 0 : now + DistanceOut(*node, where, beyond)};
  };
  auto put = [value](float now) { value->Put(now, Relation::AddedToRest); };
  part.Insert(0, Along(*node, duration_ / attrs.TimeScale, ease_, begin, put));
}

void DynamicPositionKinoration::SetupInitialState(Kinorator& animator, const KinorationAttrs& attrs) const {
  auto* node = attrs.Object.In(animator);
  if (auto& from = animator.DynamicAnimationExtraAttr.From; node && from) node->Place.SetPosition(from.Position());
}

void DynamicPositionKinoration::Play(Kinorator& animator, const KinorationAttrs& attrs, const Sequence& part) const {
  auto& extra = animator.DynamicAnimationExtraAttr;
  auto* node = attrs.Object.In(animator);
  if (!node || !extra.To || settings_.MoveToTargetAnimationCurveList.empty()) return;

  auto& place = node->Place;
  float seconds = settings_.Duration;
  // The distance is measured now, while the sequence is built, not when the tween starts. At 0.5
  // seconds for one unit, 4 units take 2 seconds, or 1 second at TimeScale 2.
  if (settings_.DurationByDistance) seconds *= (extra.To.Position() - place.Position()).Length();

  auto& curves = RandomElement(settings_.MoveToTargetAnimationCurveList);
  // X and Y get a tween each, so that their eases can differ. Both run over the same time.
  for (auto [axis, ease] : {std::pair(&Vec2::X, curves.X), {&Vec2::Y, curves.Y}}) {
    auto begin = [&place, axis, to = extra.To] { return Way{place.Position().*axis, to.Position().*axis}; };
    auto put = [&place, axis](float now) {
      // Reads the position afresh and changes one axis only, or the two tweens would undo each
      // other's work.
      Vec2 position = place.Position();
      position.*axis = now;
      place.SetPosition(position);
    };
    part.Insert(settings_.Delay / attrs.TimeScale, Along(*node, seconds / attrs.TimeScale, ease, begin, put));
  }
  if (extra.OnEachTargetReached) part.Call(extra.OnEachTargetReached);
}

void DynamicValueKinoration::Play(Kinorator& animator, const KinorationAttrs& attrs, const Sequence& part) const {
  auto& extra = animator.DynamicAnimationExtraAttr;
  float amount = std::abs(extra.ToValue - extra.FromValue);
  // Rounds to whole loops, so that the count ends together with a loop: from 0 to 10 with 3 for
  // each loop gives 3 loops. An amountPerLoop_ of zero or less gives none, and the count then gets
  // a duration of 0.
  int loops = amountPerLoop_ > 0 ? int(std::nearbyint(amount / amountPerLoop_)) : 0;
  if (loops > 0) loop_.Loop(loops).Play(animator, attrs, part);

  // The last call gives exactly the final value.
  auto tell = [extra](float now) {
    // Whole numbers are shown once they are reached, hence the floor. Only the final value is
    // rounded up, so a count to 7.5 ends on 8. The copy of extra keeps a running count independent
    // of later SetDynamicAnimation calls.
    if (extra.UpdatedIntValue) extra.UpdatedIntValue(int(now == extra.ToValue ? std::ceil(now) : std::floor(now)));
    if (extra.UpdatedFloatValue) extra.UpdatedFloatValue(now);
  };
  float seconds = loopDuration_ * float(loops) / attrs.TimeScale;
  part.Insert(0, Animate(animator).Between(extra.FromValue, extra.ToValue, seconds, tell).With(Ease::Linear));
}

EngineEvent EngineParticles(ParticleSystem& particles, bool play) {
  return EngineEvent([system = Ref(particles), play] { play ? system->Play() : system->Stop(); });
}

EngineEvent CanvasOrder(Canvas& canvas, int sortingOrder, bool overrideSorting) {
  return EngineEvent([target = Ref(canvas), sortingOrder, overrideSorting] {
    target->OverrideSorting(overrideSorting);
    // Changes the order only: the canvas keeps the layer it has when the step runs.
    target->SetOrder(sortingOrder, target->Layer());
  });
}

// The initial states of all steps are applied in list order before any step plays. Put this step
// first, or it wipes the starting values set by the steps before it.
void ResetTransformOnInit::SetupInitialState(Kinorator& animator, const KinorationAttrs&) const {
  animator.Driven.Reset();
}

}
