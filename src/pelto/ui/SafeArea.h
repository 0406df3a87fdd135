#pragma once
#include "pelto/Pelto.h"
#include "platform/layout/LayoutGroup.h"

namespace Pelto {

enum class VerticalOptions { FullHeight = 0, TopOnly = 1, BottomOnly = 2, None = 3 };
enum class HorizontalOptions { FullWidth = 0, LeftOnly = 1, RightOnly = 2, None = 3 };
enum class BehaviourOptions { ScaleDown = 0, Move = 1, ScaleUp = 2 };

// Keeps its node clear of what lies over the edges of some screens: a notch, round corners, bars of the system. With
// one edge it makes the node smaller, moves it or makes it larger; with both it always fits it in between.
class SafeArea : public Component {
public:
  struct Options {
    VerticalOptions Vertical = VerticalOptions::None;
    BehaviourOptions VerticalBehaviour = BehaviourOptions::ScaleDown;
    float VerticalInfluence = 1;  // how much of what lies there counts
    HorizontalOptions Horizontal = HorizontalOptions::None;
    BehaviourOptions HorizontalBehaviour = BehaviourOptions::ScaleDown;
    float HorizontalInfluence = 1;
  };
  explicit SafeArea(const Options& options) : Wants(options) {}

  // With one edge it is done once more, from where the node is now.
  void ForceUpdate();

  static inline Margins Covered;  // in pixels; nothing on a desktop

protected:
  void Started() override { ForceUpdate(); }

private:
  using Coordinate = float Vec2::*;
  void FitBetween(Coordinate, float low, float high);
  void Clear(Coordinate, BehaviourOptions, float inset, float inward);

  const Options Wants;
};

}
