/*
 * Components that set the size of the node they sit on. The base class decides when to fit again,
 * and the subclasses say how in FitAlong, which runs once for each axis.
 */
#pragma once
#include "platform/geometry/Geometry.h"
#include "platform/layout/Layout.h"

namespace Platform {

// Sets the size of its own node, and sets it again whenever `Given` changes.
class Fitter : public Component, public LayoutController {
public:
  void Arrange(Axis) final;

protected:
  virtual void FitAlong(Axis) = 0;
  virtual Vec2 Given() const;  // the size that FitAlong starts from; by default the node's own

  void Created() override { MindPlace(); }
  void PlaceChanged() override;

private:
  // No real size is negative, so the first comparison finds a difference.
  Vec2 fittedTo_{-1, -1};
};

// Takes the least or preferred length that the node's own components ask for, separately for each
// axis.
class ContentFitter : public Fitter {
public:
  enum class Fit { Unchanged, Min, Preferred };
  struct Options {
    Fit Width = Fit::Preferred, Height = Fit::Preferred;

    bool operator==(const Options&) const = default;
  };

  ContentFitter() = default;
  ContentFitter(Fit width, Fit height) : options_(width, height) {}

  const Options& Get() const { return options_; }
  void Set(const Options&);

protected:
  void FitAlong(Axis) override;

private:
  Options options_;
};

class AspectFitter : public Fitter {
public:
  enum class Mode { None, WidthControlsHeight, HeightControlsWidth, FitInParent, EnvelopeParent };
  struct Options {
    Mode How = Mode::None;
    // Width divided by height. With zero or less, the fitter leaves the node alone.
    float Ratio = 1;

    bool operator==(const Options&) const = default;
  };

  AspectFitter(Mode mode, float ratio) : options_(mode, ratio) {}

  const Options& Get() const { return options_; }
  void Set(const Options&);

protected:
  void FitAlong(Axis) override;
  Vec2 Given() const override;

private:
  // In these modes Given returns the parent's size, if there is a parent, so the node follows its
  // parent.
  bool GoesByParent() const { return options_.How == Mode::FitInParent || options_.How == Mode::EnvelopeParent; }

  Options options_;
};

}
