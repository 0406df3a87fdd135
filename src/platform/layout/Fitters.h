#pragma once
#include "platform/geometry/Geometry.h"
#include "platform/layout/Layout.h"

namespace Platform {

// Makes a node as large as its contents want to be.
class ContentFitter : public Component, public LayoutController {
public:
  enum class Fit { Unchanged, Min, Preferred };
  explicit ContentFitter(Fit width = Fit::Preferred, Fit height = Fit::Preferred) : Width(width), Height(height) {}

  void Set(Fit width, Fit height);
  void Arrange(Axis) override;

private:
  Fit Width, Height;
};

// Keeps a node's width in proportion to its height.
class AspectFitter : public Component, public LayoutController {
public:
  enum class Mode { None, WidthControlsHeight, HeightControlsWidth, FitInParent, EnvelopeParent };
  explicit AspectFitter(Mode mode, float ratio) : How(mode), Ratio(ratio) {}

  void Set(Mode, float ratio);
  void Arrange(Axis) override;

private:
  Mode How;
  float Ratio;
};

}
