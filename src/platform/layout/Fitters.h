#pragma once
#include "platform/geometry/Geometry.h"
#include "platform/layout/Layout.h"

namespace Platform {

// Makes a node as large as its contents want to be.
class ContentFitter : public Component, public LayoutController {
public:
  enum class Fit { Unchanged, Min, Preferred };
  struct Options {
    Fit Width = Fit::Preferred, Height = Fit::Preferred;

    bool operator==(const Options&) const = default;
  };

  ContentFitter() = default;
  ContentFitter(Fit width, Fit height) : Settings(width, height) {}

  const Options& Get() const { return Settings; }
  void Set(const Options&);
  void Arrange(Axis) override;

private:
  Options Settings;
};

// Keeps a node's width in proportion to its height.
class AspectFitter : public Component, public LayoutController {
public:
  enum class Mode { None, WidthControlsHeight, HeightControlsWidth, FitInParent, EnvelopeParent };
  struct Options {
    Mode How = Mode::None;
    float Ratio = 1;

    bool operator==(const Options&) const = default;
  };

  AspectFitter(Mode mode, float ratio) : Settings(mode, ratio) {}

  const Options& Get() const { return Settings; }
  void Set(const Options&);
  void Arrange(Axis) override;

private:
  Options Settings;
};

}
