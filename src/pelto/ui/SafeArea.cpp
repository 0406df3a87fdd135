/*
 * Moves or resizes a node so that the covered edges of the screen stay free. The covered pixels
 * are scaled by the influences, reduced to the chosen edges, converted to canvas units and then
 * applied to each axis on its own. With both edges of an axis set, the offsets are replaced, so an
 * update can be repeated; with one edge, the node is changed from where it stands.
 */
#include "pelto/ui/SafeArea.h"

#include "platform/object/Node.h"
#include "platform/scene/Canvas.h"

namespace Pelto {

void SafeArea::Config(const Options& options, bool update) {
  auto share = [](float wanted, float old) { return wanted >= 0 && wanted <= 1 ? wanted : old; };
  // Both influences are worked out before `options_` is overwritten, because they may fall back on
  // the old ones. With 0.5 set, a new value of 1.5 or -1 leaves 0.5.
  float vertical = share(options.VerticalInfluence, options_.VerticalInfluence);
  float horizontal = share(options.HorizontalInfluence, options_.HorizontalInfluence);
  options_ = options;
  options_.VerticalInfluence = vertical;
  options_.HorizontalInfluence = horizontal;
  if (update) ForceUpdate();
}

// A covered top of 88 pixels with an influence of 0.5 gives 44. With None, both edges of the axis
// are still reported, although ForceUpdate doesn't apply them.
Margins SafeArea::GetDistanceRaw() const {
  Margins distance{.Left = Covered.Left * options_.HorizontalInfluence,
                   .Right = Covered.Right * options_.HorizontalInfluence,
                   .Top = Covered.Top * options_.VerticalInfluence,
                   .Bottom = Covered.Bottom * options_.VerticalInfluence};
  if (options_.Horizontal == HorizontalOptions::LeftOnly) distance.Right = 0;
  if (options_.Horizontal == HorizontalOptions::RightOnly) distance.Left = 0;
  if (options_.Vertical == VerticalOptions::TopOnly) distance.Bottom = 0;
  if (options_.Vertical == VerticalOptions::BottomOnly) distance.Top = 0;
  return distance;
}

Margins SafeArea::GetDistanceWithRatio() const {
  auto* canvas = FindAbove<Canvas>();
  // At a scale of 2, 44 pixels are 22 units. Without a canvas above, pixels and units are the
  // same.
  float scale = canvas ? canvas->RootCanvas().ScaleFactor() : 1;
  auto [left, right, top, bottom] = GetDistanceRaw();
  return {left / scale, right / scale, top / scale, bottom / scale};
}

void SafeArea::FixRectTransform(bool verticalFull, bool horizontalFull) {
  auto anchors = Place().Anchors();
  // All values are read before the first is written, so an axis that isn't full gets back what it
  // had. A full axis spans its parent exactly.
  Vec2 pivot = Place().Pivot(), position = Place().AnchoredPosition(), size = Place().SizeDelta();
  for (auto [full, along] : {std::pair(horizontalFull, &Vec2::X), {verticalFull, &Vec2::Y}})
    if (full) {
      anchors.Min.*along = pivot.*along = position.*along = size.*along = 0;
      anchors.Max.*along = 1;
    }
  Place().SetAnchors(anchors);
  Place().SetPivot(pivot);
  Place().SetSizeDelta(size);
  Place().SetAnchoredPosition(position);
}

void SafeArea::ForceUpdate() {
  auto [left, right, top, bottom] = GetDistanceWithRatio();
  switch (options_.Horizontal) {
    case HorizontalOptions::FullWidth: FitBetween(&Vec2::X, left, right); break;
    case HorizontalOptions::LeftOnly: Clear(&Vec2::X, options_.HorizontalBehaviour, left, 1); break;
    case HorizontalOptions::RightOnly: Clear(&Vec2::X, options_.HorizontalBehaviour, right, -1); break;
    case HorizontalOptions::None: break;
  }
  switch (options_.Vertical) {
    // The bottom is passed as the low side because Y grows upwards.
    case VerticalOptions::FullHeight: FitBetween(&Vec2::Y, bottom, top); break;
    case VerticalOptions::BottomOnly: Clear(&Vec2::Y, options_.VerticalBehaviour, bottom, 1); break;
    case VerticalOptions::TopOnly: Clear(&Vec2::Y, options_.VerticalBehaviour, top, -1); break;
    case VerticalOptions::None: break;
  }
}

void SafeArea::FitBetween(Coordinate along, float low, float high) {
  Vec2 min = Place().OffsetMin(), max = Place().OffsetMax();
  min.*along = low;
  // Offsets are measured from the upper anchor, so an inset of 22 becomes -22.
  max.*along = -high;
  Place().SetOffsetMin(min);
  Place().SetOffsetMax(max);
}

// `inward` is the direction from the edge to the middle.
void SafeArea::Clear(Coordinate along, BehaviourOptions behaviour, float inset, float inward) {
  // With an inset of 20 at the top, where `inward` is -1, ScaleUp makes the node 20 higher, Move
  // shifts it down by 20, and ScaleDown lowers its upper edge by 20. ScaleUp doesn't depend on
  // `inward`.
  Vec2 by;
  by.*along = inset;
  if (behaviour == BehaviourOptions::ScaleUp)
    Place().SetSize(Place().Size() + by);
  else if (behaviour == BehaviourOptions::Move)
    Place().SetLocalPosition(Place().LocalPosition() + by * inward);
  else if (inward > 0)
    Place().SetOffsetMin(Place().OffsetMin() + by);
  else
    Place().SetOffsetMax(Place().OffsetMax() - by);
}

}
