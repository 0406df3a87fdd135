#include "platform/layout/Fitters.h"

#include "platform/object/Node.h"

namespace Platform {

void ContentFitter::Set(Fit width, Fit height) {
  Width = width;
  Height = height;
  if (Working()) Layout::Changed(*this);
}

void ContentFitter::Arrange(Axis axis) {
  Fit fit = axis == Axis::Horizontal ? Width : Height;
  if (fit == Fit::Unchanged) return;

  Extent wanted = Layout::Wanted(Owner(), axis);
  Vec2 size = Place().Size();
  (axis == Axis::Horizontal ? size.X : size.Y) = fit == Fit::Min ? wanted.Min : wanted.Preferred;
  Place().SetSize(size);
}

void AspectFitter::Set(Mode mode, float ratio) {
  How = mode;
  Ratio = ratio;
  if (Working()) Layout::Changed(*this);
}

void AspectFitter::Arrange(Axis axis) {
  if (Ratio <= 0) return;
  Vec2 size = Place().Size();
  if (How == Mode::WidthControlsHeight && axis == Axis::Vertical) Place().SetSize({size.X, size.X / Ratio});
  if (How == Mode::HeightControlsWidth && axis == Axis::Horizontal) Place().SetSize({size.Y * Ratio, size.Y});
  if (How != Mode::FitInParent && How != Mode::EnvelopeParent) return;

  Vec2 room = Owner().Parent() ? Owner().Parent()->Place.Size() : size;
  bool byWidth = (room.X / Ratio <= room.Y) == (How == Mode::FitInParent);
  Place().SetAnchors({});
  Place().SetSize(byWidth ? Vec2{room.X, room.X / Ratio} : Vec2{room.Y * Ratio, room.Y});
  Place().SetAnchoredPosition({});
}

}
