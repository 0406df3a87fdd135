/*
 * Sizes a node by its content or by an aspect ratio. Arrange lets the subclass set the size and
 * then remembers what Given returns, so PlaceChanged asks for a new layout only when that differs.
 */
#include "platform/layout/Fitters.h"

#include "platform/object/Node.h"
#include "platform/object/SetterLog.h"

namespace Platform {

void Fitter::Arrange(Axis axis) {
  FitAlong(axis);
  fittedTo_ = Given();
}

Vec2 Fitter::Given() const { return Place().Size(); }

void Fitter::PlaceChanged() {
  if (Given() != fittedTo_) Layout::Changed(*this);
}

void ContentFitter::Set(const Options& options) {
  SetterLog::Note(this);
  options_ = options;
  if (Working()) Layout::Changed(*this);
}

void ContentFitter::FitAlong(Axis axis) {
  Fit fit = axis == Axis::Horizontal ? options_.Width : options_.Height;
  if (fit == Fit::Unchanged) return;

  Extent wanted = Layout::Wanted(Owner(), axis);
  Vec2 size = Place().Size();
  (axis == Axis::Horizontal ? size.X : size.Y) = fit == Fit::Min ? wanted.Min : wanted.Preferred;
  Place().SetSize(size);
}

void AspectFitter::Set(const Options& options) {
  SetterLog::Note(this);
  options_ = options;
  if (Working()) Layout::Changed(*this);
}

Vec2 AspectFitter::Given() const {
  return GoesByParent() && Owner().Parent() ? Owner().Parent()->Place.Size() : Fitter::Given();
}

void AspectFitter::FitAlong(Axis axis) {
  auto [mode, ratio] = options_;
  if (ratio <= 0) return;
  Vec2 size = Place().Size();
  // Waits for the vertical pass, when the horizontal pass has already settled the width.
  if (mode == Mode::WidthControlsHeight && axis == Axis::Vertical) Place().SetSize({size.X, size.X / ratio});
  if (mode == Mode::HeightControlsWidth) Place().SetSize({size.Y * ratio, size.Y});
  if (!GoesByParent()) return;

  Vec2 room = Given();
  // In a room of 200 by 100 with ratio 1, the full width would need a height of 200. FitInParent
  // therefore goes by height and gives 100 by 100, while EnvelopeParent goes by width and gives
  // 200 by 200.
  bool byWidth = (room.X / ratio <= room.Y) == (mode == Mode::FitInParent);
  Place().SetAnchors({});
  Place().SetSize(byWidth ? Vec2{room.X, room.X / ratio} : Vec2{room.Y * ratio, room.Y});
  Place().SetAnchoredPosition({});
}

}
