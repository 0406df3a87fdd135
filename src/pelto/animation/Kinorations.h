#pragma once
#include "pelto/animation/KinorationSteps.h"
#include "pelto/animation/Kinorator.h"

// The animations that screens share.
//
//   view.Panel = ui.Animated({.Intro = PopIn(), .Outro = PopOut(), .Attention = Nudge()});
namespace Pelto {

Kinoration FadeIn(float seconds = 0.5f);  // takes presses once it has ended
Kinoration FadeOut(float seconds = 0.5f);

Kinoration PopIn(float seconds = 0.3f);
Kinoration PopOut(float seconds = 0.2f);
Kinoration RiseIn(float seconds = 0.3f, float way = 40);
Kinoration SinkOut(float seconds = 0.2f, float way = 40);

Kinoration Pulse(float by = 1.12f);  // grows briefly
Kinoration Jump(float height = 30);
Kinoration Nudge();   // wiggles
Kinoration Refuse();  // shakes sideways
Kinoration Vanish();  // swells, then shrinks to nothing

Kinoration Breathe();                // repeats for ever
Kinoration Spin(float seconds = 1);  // one turn, repeated for ever

DynamicPositionKinoration FlyToTarget(float seconds = 0.6f);
DynamicValueKinoration CountUp(float amountPerPulse = 1, float pulse = 0.1f);

}
