/*
 * Turns a property of a node's place or of a component into a running Motion. An Animate function
 * picks the target and its Place, and the methods describe the change as a getter, a setter and a
 * target value. Change and Between add the blend and hand everything to Start, which wraps it in a
 * value motion and registers it through Motion::Start. The animation object itself is only a
 * short-lived builder: the motion has to work without it.
 */
#pragma once
#include "platform/geometry/Color.h"
#include "platform/motion/Motion.h"
#include "platform/motion/Swing.h"
#include "platform/motion/ValueMotion.h"
#include "platform/object/Node.h"

namespace Platform {

class PlaceAnimation {
public:
  Motion AnchoredPosition(Vec2 to, float seconds) const;
  Motion AnchoredX(float to, float seconds) const;
  Motion AnchoredY(float to, float seconds) const;
  Motion LocalPosition(Vec2 to, float seconds) const;
  Motion Position(Vec2 to, float seconds) const;
  Motion X(float to, float seconds) const;
  Motion Y(float to, float seconds) const;

  Motion Scale(Vec2 to, float seconds) const;
  Motion Scale(float to, float seconds) const { return Scale({to, to}, seconds); }
  Motion Rotation(float to, float seconds) const;  // turns by the whole difference: 720 degrees are two turns
  Motion Turn(float to, float seconds) const;      // turns in the shorter direction

  Motion Size(Vec2 to, float seconds) const;
  Motion SizeDelta(Vec2 to, float seconds) const;
  Motion AnchorMin(Vec2 to, float seconds) const;
  Motion AnchorMax(Vec2 to, float seconds) const;
  Motion OffsetMin(Vec2 to, float seconds) const;
  Motion OffsetMax(Vec2 to, float seconds) const;
  Motion Pivot(Vec2 to, float seconds) const;

  Motion PunchScale(Vec2 by, float seconds, Punch = {}) const;
  Motion ShakePosition(Vec2 by, float seconds, Shake = {}) const;
  Motion ShakeRotation(float degrees, float seconds, Shake = {}) const;

protected:
  PlaceAnimation(Object& owner, Place& place) : Owner(owner), Where(place) {}

  // `way` computes the value from the starting value and the eased progress.
  Motion Start(float seconds, auto get, auto set, auto way) const {
    // The motion is registered at once, so it runs even if the caller drops the returned handle.
    // The handle is only a weak reference to it.
    return Motion::Start(MakeValueMotion(Owner, seconds, get, set, way));
  }

  // The motion gets this object as its owner and ends when the object is destroyed, even where the
  // setter only touches the place.
  Object& Owner;
  Place& Where;

private:
  template <class Value, class Way>
  Motion Move(Value (Place::*get)() const, void (Place::*set)(Value), float seconds, Way) const;
  template <class Value>
  Motion All(Value (Place::*get)() const, void (Place::*set)(Value), Value to, float seconds) const;
  Motion One(float Vec2::* axis, Vec2 (Place::*get)() const, void (Place::*set)(Vec2), float to, float seconds) const;
};

template <class Target>
class Animation : public PlaceAnimation {
public:
  // The base class knows the target only as an Object. This second reference keeps the real type,
  // so that Target's own members can be called.
  Animation(Target& target, Place& place) : PlaceAnimation(target, place), moved_(target) {}

  // Pictures, labels and boxes have a colour and an alpha. A CanvasGroup has only an alpha.
  Motion Color(Platform::Color to, float seconds) const {
    // Members of a class template are compiled only when they are used, so a Target without a
    // colour is fine as long as nobody calls this. The type is written as Platform::Color because
    // the method hides the plain name here.
    return Change([](Target& t) -> Platform::Color { return t.Color(); },
                  [](Target& t, const Platform::Color& now) { t.SetColor(now); }, to, seconds);
  }
  // Taking these addresses needs an Alpha and a SetAlpha without overloads, since nothing here
  // would choose between them.
  Motion Alpha(float to, float seconds) const { return Change(&Target::Alpha, &Target::SetAlpha, to, seconds); }

  // Tweens any other value: `Animate(bar).Change(&Bar::Filled, &Bar::Fill, 0.8f, 0.75f)`
  template <class Get, class Set>
  Motion Change(Get get, Set set, std::decay_t<std::invoke_result_t<Get, Target&>> to, float seconds) const {
    // The lambdas capture the target itself and not `this`, because the temporary that Animate
    // returns is gone long before the motion ends. The type of `to` follows from the getter
    // without references or const, so the motion stores its own copy.
    return Start(
        seconds, [&target = moved_, get] { return std::invoke(get, target); },
        [&target = moved_, set](const auto& now) { std::invoke(set, target, now); },
        [to](const auto& from, float part) { return Blend(from, to, part); });
  }

  // Calls `step` in every frame, with values that go from `from` to `to`.
  template <class Value>
  Motion Between(Value from, Value to, float seconds, std::invocable<Value> auto step) const {
    // The getter just returns the stored `from`, so this doesn't read the target at all, and
    // `step` takes the place of the setter. The target still decides how long the motion may live.
    return Start(
        seconds, [from] { return from; }, step,
        [to](const Value& first, float part) { return Blend(first, to, part); });
  }

private:
  Target& moved_;
};

inline Animation<Node> Animate(Node& node) { return {node, node.Place}; }

template <std::derived_from<Component> Target>
Animation<Target> Animate(Target& component) {
  return {component, component.Place()};
}

template <class Target>
Animation<Target> Animate(const Ref<Target>& target) {
  // The reference is followed now and not in every frame, so it must point to an existing object
  // when this is called.
  return Animate(*target);
}

}
