#pragma once
#include "pelto/Pelto.h"
#include "platform/layout/LayoutGroup.h"

namespace Pelto {

enum class VerticalOptions { FullHeight = 0, TopOnly = 1, BottomOnly = 2, None = 3 };
enum class HorizontalOptions { FullWidth = 0, LeftOnly = 1, RightOnly = 2, None = 3 };
enum class BehaviourOptions { ScaleDown = 0, Move = 1, ScaleUp = 2 };

// Keeps its node clear of notches, round corners and system bars.
class SafeArea : public Component {
public:
  struct Options {
    VerticalOptions Vertical = VerticalOptions::None;
    BehaviourOptions VerticalBehaviour = BehaviourOptions::ScaleDown;
    float VerticalInfluence = 1;  // the part of the inset that is applied
    HorizontalOptions Horizontal = HorizontalOptions::None;
    BehaviourOptions HorizontalBehaviour = BehaviourOptions::ScaleDown;
    float HorizontalInfluence = 1;
  };
  explicit SafeArea(const Options& options) : options_(options) {}

  // Applies the insets again. If only one edge is set, each call adds to the previous one.
  void ForceUpdate();
  // Sets options for the next update. An influence that isn't between 0 and 1 is ignored.
  void Config(const Options&, bool update = false);

  // The insets that the node must keep clear, in pixels and in units of its canvas.
  Margins GetDistanceRaw() const;
  Margins GetDistanceWithRatio() const;

  void FixRectTransform(bool verticalFull, bool horizontalFull);

  static inline Margins Covered;  // the covered edges in pixels; always 0 on a desktop

protected:
  void Started() override { ForceUpdate(); }

private:
  using Coordinate = float Vec2::*;
  void FitBetween(Coordinate, float low, float high);
  void Clear(Coordinate, BehaviourOptions, float inset, float inward);

  Options options_;
};

}
