#pragma once
#include "platform/draw/Styles.h"
#include "platform/object/Drawable.h"

namespace Platform {

// Shows of itself and of all below only what lies inside its rectangle. The pointer reaches nothing outside of it.
class Mask : public Drawable {
public:
  Mask() = default;
  explicit Mask(PerCorner<float> radius) : Radius(radius) {}

  PerCorner<float> Radius = 0;

  void Open(Drawing&) override;
};

}
