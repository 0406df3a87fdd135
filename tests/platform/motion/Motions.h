/*
 * Gives the motion tests an engine with one card to move, a lamp with a plain value to animate,
 * and a string that collects callbacks in order.
 */
#pragma once
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/Image.h"

namespace Platform {

struct Lamp : Image {
  int Watts = 0;
  int Power() const { return Watts; }
  void SetPower(int watts) { Watts = watts; }
};

struct Motions : testing::Test {
  Engine Running;
  Node& Card = Running.Tree.Root().AddChild("Card");
  Place& Spot = Card.Place;
  std::string Heard;

  // The first frame shows where a motion starts.
  void Run(double seconds, float frame = 0.01f) {
    // Rounding to whole frames matters: cutting off the fraction could lose a frame, as 0.1f is
    // not exactly a tenth.
    for (int i = 0, count = int(std::lround(seconds / frame)); i < count; i++) Running.Frame(frame);
  }
  void Show() { Running.Frame(0); }
  Task<> WaitFor(Motion motion) {
    co_await motion;
    Heard += 'w';
  }
  std::function<void()> Say(char what) {
    return [this, what] { Heard += what; };
  }
};

}
