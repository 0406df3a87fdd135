#pragma once

namespace Platform {

// How a change is spread over its time. Stored data contains these numbers.
enum class Ease {
  Custom = 0,  // uses the motion's own curve
  Linear = 1,
  InSine = 2,
  OutSine,
  InOutSine,
  InQuad,
  OutQuad,
  InOutQuad,
  InCubic,
  OutCubic,
  InOutCubic,
  InQuart,
  OutQuart,
  InOutQuart,
  InQuint,
  OutQuint,
  InOutQuint,
  InExpo,
  OutExpo,
  InOutExpo,
  InCirc,
  OutCirc,
  InOutCirc,
  InElastic,
  OutElastic,
  InOutElastic,
  InBack,
  OutBack,
  InOutBack,
  InBounce,
  OutBounce,
  InOutBounce,
  Flash,  // goes there, back, there, back and there
  InFlash,
  OutFlash,
  InOutFlash = 35
};

// The result is exactly 0 at the start and 1 at the end. Back and Elastic leave this range in between.
float Eased(Ease, float part);

}
