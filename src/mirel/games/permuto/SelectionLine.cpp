/*
 * Draws a piece of the thread as a thin box that SetEnd() stretches and turns from a fixed start
 * towards its other end. Follow() moves that end at once and SnapTo() lets it glide; both kill a
 * running glide first, or it would pull the end away again.
 */
#include "mirel/games/permuto/SelectionLine.h"

#include <numbers>

#include "platform/motion/Animate.h"

namespace Mirel::Permuto {

constexpr float ThreadWidth = 13, KnotSide = 24;

Template<SelectionLine> SelectionLineTemplate(std::string color) {
  return [color](Builder& thread) -> SelectionLine& {
    auto stroke = thread.Pinned("Line", {}, {0, ThreadWidth}).Boxed("dot", color);
    // The pivot is in the middle of the left edge, so the box grows and turns around its start.
    stroke.Here.Place.SetPivot({0, 0.5f});
    stroke.Pinned("Knot", Anchors::At(1, 0.5f), {KnotSide, KnotSide}, {KnotSide / 2, 0}).Boxed("dot", color);
    return stroke.Add<SelectionLine>();
  };
}

void SelectionLine::StartAt(Vec2 start) {
  start_ = start;
  Place().SetAnchoredPosition(start);
  Follow(start);
}

void SelectionLine::Follow(Vec2 end) {
  snap_.Kill();
  SetEnd(end);
}

void SelectionLine::SnapTo(Vec2 end) {
  snap_.Kill();
  snap_ = Animate(*this).Between(end_, end, 0.1f, [this](Vec2 now) { SetEnd(now); });
}

void SelectionLine::SetEnd(Vec2 end) {
  end_ = end;
  Vec2 way = end - start_;
  // A new line has a way of {0, 0}. Its length and angle are then 0, and only the knot is visible.
  Place().SetSizeDelta({way.Length(), ThreadWidth});
  Place().SetRotation(std::atan2(way.Y, way.X) / std::numbers::pi_v<float> * 180);
}

}
