#pragma once

namespace Platform {

// How a change spreads over its time. Authored data stores the numbers.
enum class Ease {
  Custom = 0,  // as its own curve says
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
  Flash,  // there, back, there, back, there
  InFlash,
  OutFlash,
  InOutFlash = 35
};

// How much of the change is done after a part of the time. Exactly 0 at the start and 1 at the end; Back and Elastic
// go beyond both in between.
float Eased(Ease, float part);

}
