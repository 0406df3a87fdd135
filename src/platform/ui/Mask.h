#pragma once
#include "platform/draw/Styles.h"
#include "platform/object/Drawable.h"

namespace Platform {

// Clips the node and its descendants to its rectangle, for drawing and for the pointer.
class Mask : public Drawable {
public:
  Mask() = default;
  explicit Mask(PerCorner<float> radius) : Radius(radius) {}

  PerCorner<float> Radius = 0;

  void Open(Drawing&) override;
};

}
