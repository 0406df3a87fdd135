#pragma once
#include "platform/geometry/Geometry.h"
#include "platform/layout/Layout.h"

namespace Platform {

// Sets the size of its own node, and does so again when the size that it went by is another.
class Fitter : public Component, public LayoutController {
public:
  void Arrange(Axis) final;

protected:
  virtual void FitAlong(Axis) = 0;
  virtual Vec2 Given() const;  // the node's own size

  void Created() override { MindPlace(); }
  void PlaceChanged() override;

private:
  Vec2 FittedTo{-1, -1};
};

// Makes a node as large as its contents want to be.
class ContentFitter : public Fitter {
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

protected:
  void FitAlong(Axis) override;

private:
  Options Settings;
};

// Keeps a node's width in proportion to its height.
class AspectFitter : public Fitter {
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

protected:
  void FitAlong(Axis) override;
  Vec2 Given() const override;

private:
  bool GoesByParent() const { return Settings.How == Mode::FitInParent || Settings.How == Mode::EnvelopeParent; }

  Options Settings;
};

}
