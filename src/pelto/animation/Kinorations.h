#pragma once
#include "pelto/animation/KinorationSteps.h"
#include "pelto/animation/Kinorator.h"

// The animations that screens share.
//
//   view.Panel = ui.Animated({.Intro = PopIn(), .Outro = PopOut(), .Attention = Nudge()});
namespace Pelto {

Kinoration FadeIn(float seconds = 0.5f);  // and can be used from then on
Kinoration FadeOut(float seconds = 0.5f);

Kinoration PopIn(float seconds = 0.3f);
Kinoration PopOut(float seconds = 0.2f);
Kinoration RiseIn(float seconds = 0.3f, float way = 40);
Kinoration SinkOut(float seconds = 0.2f, float way = 40);

Kinoration Pulse(float by = 1.12f);  // yes, this one
Kinoration Jump(float height = 30);
Kinoration Nudge();   // look here
Kinoration Refuse();  // no
Kinoration Vanish();  // taken

Kinoration Breathe();                // for ever
Kinoration Spin(float seconds = 1);  // one turn, for ever

DynamicPositionKinoration FlyToTarget(float seconds = 0.6f);
DynamicValueKinoration CountUp(float amountPerPulse = 1, float pulse = 0.1f);

}
