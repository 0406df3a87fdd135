/*
 * Answers which parts of the transform a step drives, by asking its Drives, and how long a step
 * holds back the one after it.
 */
#include "pelto/animation/KinorationBase.h"

#include "pelto/animation/DataType.h"

namespace Pelto {

bool KinorationBase::HasTransformPositionAnimation() const { return Drives(Transform::Position); }
bool KinorationBase::HasTransformRotationAnimation() const { return Drives(Transform::Rotation); }
bool KinorationBase::HasTransformScaleAnimation() const { return Drives(Transform::Scale); }
bool KinorationBase::HasTransformAnimation() const {
  return HasTransformPositionAnimation() || HasTransformRotationAnimation() || HasTransformScaleAnimation();
}

// A given SpDuration is used as it stands. Only the fallback is scaled: 0.6 seconds at TimeScale 2
// give 0.3.
float KinorationSetup::Duration() const {
  return Attrs.SpDuration.value_or(Kinoration->GetTotalDuration() / Attrs.TimeScale);
}

}
