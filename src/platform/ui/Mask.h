/*
 * Holds the corner radii of a clip area. They are 0 unless given.
 */
#pragma once
#include "platform/draw/Styles.h"
#include "platform/object/Drawable.h"

namespace Platform {

class Mask : public Drawable {
public:
  Mask() = default;
  explicit Mask(PerCorner<float> radius) : Radius(radius) {}

  PerCorner<float> Radius = 0;

  void Open(Drawing&) override;
};

}
