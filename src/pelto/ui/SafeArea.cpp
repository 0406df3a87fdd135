#include "pelto/ui/SafeArea.h"

#include "platform/object/Node.h"
#include "platform/scene/Canvas.h"

namespace Pelto {

void SafeArea::ForceUpdate() {
  auto* canvas = FindAbove<Canvas>();
  float scale = canvas ? canvas->ScaleFactor() : 1;
  auto [left, right, top, bottom] = Covered;

  float across = options_.HorizontalInfluence / scale;
  switch (options_.Horizontal) {
    case HorizontalOptions::FullWidth: FitBetween(&Vec2::X, left * across, right * across); break;
    case HorizontalOptions::LeftOnly: Clear(&Vec2::X, options_.HorizontalBehaviour, left * across, 1); break;
    case HorizontalOptions::RightOnly: Clear(&Vec2::X, options_.HorizontalBehaviour, right * across, -1); break;
    case HorizontalOptions::None: break;
  }
  float upright = options_.VerticalInfluence / scale;
  switch (options_.Vertical) {
    case VerticalOptions::FullHeight: FitBetween(&Vec2::Y, bottom * upright, top * upright); break;
    case VerticalOptions::BottomOnly: Clear(&Vec2::Y, options_.VerticalBehaviour, bottom * upright, 1); break;
    case VerticalOptions::TopOnly: Clear(&Vec2::Y, options_.VerticalBehaviour, top * upright, -1); break;
    case VerticalOptions::None: break;
  }
}

void SafeArea::FitBetween(Coordinate along, float low, float high) {
  Vec2 min = Place().OffsetMin(), max = Place().OffsetMax();
  min.*along = low;
  max.*along = -high;
  Place().SetOffsetMin(min);
  Place().SetOffsetMax(max);
}

// `inward` is the direction from the edge to the middle.
void SafeArea::Clear(Coordinate along, BehaviourOptions behaviour, float inset, float inward) {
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
