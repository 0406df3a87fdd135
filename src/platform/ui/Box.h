/*
 * Pairs a box's style with a rectangle from Frame. Drawing and ink both ask Frame, so a subclass
 * that overrides it changes both together.
 */
#pragma once
#include "platform/draw/Styles.h"
#include "platform/ui/Visual.h"

namespace Platform {

class Box : public Visual {
public:
  Box() = default;
  explicit Box(const BoxStyle& style) : style_(style) {}

  const BoxStyle& Style() const { return style_; }
  void SetStyle(const BoxStyle&);

protected:
  virtual Rect Frame() const { return Place().Area(); }  // the rectangle that the fill covers
  void DrawOn(Painter&, const Matrix& toPixels) override;
  Rect Ink() const override;

private:
  BoxStyle style_;
};

}
