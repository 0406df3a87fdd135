/*
 * Builds the shared animations out of timelines for single properties. The timelines of one
 * animation run side by side, while the To and Wait calls within a timeline follow each other.
 * Entrances state their starting value with From; exits and gestures don't. Gestures end on their
 * neutral value, so they can be repeated without drift.
 */
#include "pelto/animation/Kinorations.h"

namespace Pelto {

using namespace DataType;

namespace {

constexpr Vec2 Both(float scale) { return {scale, scale}; }

}

// CanvasBlock turns true only at the end of the fade, whereas FadeOut turns it false at once, with
// a duration of 0.
Kinoration FadeIn(float seconds) {
  return {Timeline(Fade).From(0).To(1, seconds, Ease::OutCirc), Timeline(CanvasBlock).From(false).To(true, seconds)};
}

Kinoration FadeOut(float seconds) {
  return {Timeline(Fade).To(0, seconds, Ease::OutCirc), Timeline(CanvasBlock).To(false, 0)};
}

// The fade takes half the time, so the overshoot of OutBack is seen at full opacity.
Kinoration PopIn(float seconds) {
  return {Timeline(Scale).From(Both(0.7f)).To(Both(1), seconds, Ease::OutBack),
          Timeline(Fade).From(0).To(1, seconds / 2)};
}

Kinoration PopOut(float seconds) {
  return {Timeline(Scale).To(Both(0.8f), seconds, Ease::InQuad), Timeline(Fade).To(0, seconds, Ease::InQuad)};
}

Kinoration RiseIn(float seconds, float way) {
  return {Timeline(AnchoredPositionY).From(-way).To(0, seconds, Ease::OutBack),
          Timeline(Fade).From(0).To(1, seconds / 2)};
}

Kinoration SinkOut(float seconds, float way) {
  return {Timeline(AnchoredPositionY).To(-way, seconds, Ease::InQuad), Timeline(Fade).To(0, seconds, Ease::InQuad)};
}

Kinoration Pulse(float by) {
  return {Timeline(Scale).To(Both(by), 0.1f, Ease::OutSine).To(Both(1), 0.2f, Ease::OutBack)};
}

Kinoration Jump(float height) {
  return {Timeline(AnchoredPositionY).To(height, 0.18f, Ease::OutCubic).To(0, 0.4f, Ease::OutBounce),
          Timeline(Scale).To({0.94f, 1.08f}, 0.1f).To(Both(1), 0.15f)};
}

// Five tilts of 0.09 seconds take 0.45, as do the scale's 0.12 + 0.18 + 0.15, so both end
// together.
Kinoration Nudge() {
  Timeline tilt(Rotation);
  for (float degrees : {-9, 8, -6, 4, 0}) tilt.To(degrees, 0.09f, Ease::InOutSine);
  return {tilt, Timeline(Scale).To(Both(1.1f), 0.12f).Wait(0.18f).To(Both(1), 0.15f)};
}

Kinoration Refuse() {
  Timeline shake(AnchoredPositionX);
  for (float way : {-10, 9, -7, 5, -2, 0}) shake.To(way, 0.06f, Ease::InOutSine);
  return {shake};
}

// The fade fills the end of the shrinking: 0.2 + 0.14 and 0.12 + 0.22 both make 0.34 seconds.
Kinoration Vanish() {
  return {Timeline(Scale).To(Both(1.15f), 0.12f, Ease::OutSine).To(Both(0), 0.22f, Ease::InBack),
          Timeline(Fade).Wait(0.2f).To(0, 0.14f)};
}

Kinoration Breathe() {
  return Kinoration{Timeline(Scale).To(Both(1.04f), 1, Ease::InOutSine).To(Both(1), 1, Ease::InOutSine)}.Loop();
}

// A full turn ends as it began, and the linear ease keeps the speed even where the loop repeats.
Kinoration Spin(float seconds) { return Kinoration{Timeline(Rotation).To(-360, seconds, Ease::Linear)}.Loop(); }

// Unequal eases bend the path: with InQuad for X and OutQuad for Y, half the time covers a quarter
// of X but three quarters of Y.
DynamicPositionKinoration FlyToTarget(float seconds) {
  return DynamicPositionKinoration(
      {.Duration = seconds,
       .MoveToTargetAnimationCurveList = {
           {Ease::InQuad, Ease::OutQuad}, {Ease::OutQuad, Ease::InQuad}, {Ease::InOutCubic, Ease::InBack}}});
}

// Both halves add up to pulse, which is also the loop duration, so pulses and count keep step: 0
// to 10 by 1 at 0.1 seconds takes 1 second.
DynamicValueKinoration CountUp(float amountPerPulse, float pulse) {
  return {amountPerPulse, pulse, {Timeline(Scale).To(Both(1.08f), pulse / 2).To(Both(1), pulse / 2)}};
}

}
