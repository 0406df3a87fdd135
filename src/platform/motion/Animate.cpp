/*
 * Builds motions that change one property of a Place over time. Each method gives Start a
 * duration, a function that reads the property, one that writes it, and a way to compute the value
 * from the starting value and the part of the motion that is done. Move, All and One cover the
 * common cases, and most public methods only choose the getter, setter and target.
 */
#include "platform/motion/Animate.h"

namespace Platform {

template <class Value, class Way>
Motion PlaceAnimation::Move(Value (Place::*get)() const, void (Place::*set)(Value), float seconds, Way way) const {
  // The functions hold a reference to the Place and not a copy, so it must still exist whenever
  // they are called.
  return Start(
      seconds, [&place = Where, get] { return (place.*get)(); },
      [&place = Where, set](Value now) { (place.*set)(now); }, way);
}

template <class Value>
Motion PlaceAnimation::All(Value (Place::*get)() const, void (Place::*set)(Value), Value to, float seconds) const {
  // `to` is the final value, not a distance from the start.
  return Move(get, set, seconds, [to](Value from, float part) { return Blend(from, to, part); });
}

// Moves one coordinate only. Other code may move the other one.
Motion PlaceAnimation::One(float Vec2::* axis, Vec2 (Place::*get)() const, void (Place::*set)(Vec2), float to,
                           float seconds) const {
  return Start(
      seconds, [&place = Where, get, axis] { return (place.*get)().*axis; },
      [&place = Where, get, set, axis](float now) {
        // Reads both coordinates anew at each step; a stored vector would undo what other code did
        // to the second one.
        Vec2 both = (place.*get)();
        both.*axis = now;
        (place.*set)(both);
      },
      [to](float from, float part) { return Blend(from, to, part); });
}

Motion PlaceAnimation::AnchoredPosition(Vec2 to, float seconds) const {
  return All(&Place::AnchoredPosition, &Place::SetAnchoredPosition, to, seconds);
}
Motion PlaceAnimation::AnchoredX(float to, float seconds) const {
  return One(&Vec2::X, &Place::AnchoredPosition, &Place::SetAnchoredPosition, to, seconds);
}
Motion PlaceAnimation::AnchoredY(float to, float seconds) const {
  return One(&Vec2::Y, &Place::AnchoredPosition, &Place::SetAnchoredPosition, to, seconds);
}
Motion PlaceAnimation::LocalPosition(Vec2 to, float seconds) const {
  return All(&Place::LocalPosition, &Place::SetLocalPosition, to, seconds);
}
Motion PlaceAnimation::Position(Vec2 to, float seconds) const {
  return All(&Place::Position, &Place::SetPosition, to, seconds);
}
Motion PlaceAnimation::X(float to, float seconds) const {
  return One(&Vec2::X, &Place::Position, &Place::SetPosition, to, seconds);
}
Motion PlaceAnimation::Y(float to, float seconds) const {
  return One(&Vec2::Y, &Place::Position, &Place::SetPosition, to, seconds);
}

Motion PlaceAnimation::Scale(Vec2 to, float seconds) const { return All(&Place::Scale, &Place::SetScale, to, seconds); }
// Blends the plain numbers, so going from 350 to 10 turns back through 340 degrees. Turn takes the
// short way.
Motion PlaceAnimation::Rotation(float to, float seconds) const {
  return All(&Place::Rotation, &Place::SetRotation, to, seconds);
}
// Ends between -180 and 180 degrees, so that a later Rotation to 0 takes the short way too.
Motion PlaceAnimation::Turn(float to, float seconds) const {
  // Counts back from the target by the shortest difference. From 350 to 10 that difference is 20,
  // so the motion runs from -10, the same direction as 350, up to 10. A target of 270 ends at -90.
  return Move(&Place::Rotation, &Place::SetRotation, seconds,
              [to = std::remainder(to, 360.0f)](float from, float part) {
                return to - std::remainder(to - from, 360.0f) * (1 - part);
              });
}

Motion PlaceAnimation::Size(Vec2 to, float seconds) const { return All(&Place::Size, &Place::SetSize, to, seconds); }
Motion PlaceAnimation::SizeDelta(Vec2 to, float seconds) const {
  return All(&Place::SizeDelta, &Place::SetSizeDelta, to, seconds);
}
Motion PlaceAnimation::AnchorMin(Vec2 to, float seconds) const {
  // The anchors are set as a pair, so the other corner is read at each step and written back. This
  // lets AnchorMin and AnchorMax run at the same time.
  return Start(
      seconds, [&place = Where] { return place.Anchors().Min; },
      [&place = Where](Vec2 now) { place.SetAnchors({now, place.Anchors().Max}); },
      [to](Vec2 from, float part) { return Blend(from, to, part); });
}
Motion PlaceAnimation::AnchorMax(Vec2 to, float seconds) const {
  return Start(
      seconds, [&place = Where] { return place.Anchors().Max; },
      [&place = Where](Vec2 now) { place.SetAnchors({place.Anchors().Min, now}); },
      [to](Vec2 from, float part) { return Blend(from, to, part); });
}
Motion PlaceAnimation::OffsetMin(Vec2 to, float seconds) const {
  return All(&Place::OffsetMin, &Place::SetOffsetMin, to, seconds);
}
Motion PlaceAnimation::OffsetMax(Vec2 to, float seconds) const {
  return All(&Place::OffsetMax, &Place::SetOffsetMax, to, seconds);
}
Motion PlaceAnimation::Pivot(Vec2 to, float seconds) const { return All(&Place::Pivot, &Place::SetPivot, to, seconds); }

Motion PlaceAnimation::PunchScale(Vec2 by, float seconds, Punch punch) const {
  // The swing is made once, when the motion is created, and its offset is added to the starting
  // scale rather than to the current one, so the steps do not add up.
  return Move(&Place::Scale, &Place::SetScale, seconds,
              [swing = Swing(by, seconds, punch)](Vec2 from, float part) { return from + swing.At(part); });
}
Motion PlaceAnimation::ShakePosition(Vec2 by, float seconds, Shake shake) const {
  return Move(&Place::LocalPosition, &Place::SetLocalPosition, seconds,
              [swing = Swing(by, seconds, shake)](Vec2 from, float part) { return from + swing.At(part); });
}
Motion PlaceAnimation::ShakeRotation(float degrees, float seconds, Shake shake) const {
  // Swing works on vectors, so the angle travels in X and Y stays unused.
  return Move(
      &Place::Rotation, &Place::SetRotation, seconds,
      [swing = Swing({degrees, 0}, seconds, shake)](float from, float part) { return from + swing.At(part).X; });
}

}
