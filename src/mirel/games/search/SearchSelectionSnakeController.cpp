/*
 * Draws the coloured snake behind a line of letters from three shapes: an edge circle, a stroke
 * over it and a smaller fill circle on top. Add builds them with the circle hidden; a selection
 * then calls EnableSelectionCircle and UpdateSelection until Correct or Wrong ends it. A change of
 * end or width goes through SetEnd or SetWidth to UpdateStroke, which lays out the stroke anew
 * from `first_`, `end_` and `width_`.
 */
#include "mirel/games/search/SearchSelectionSnakeController.h"

#include <numbers>

#include "pelto/design/DsImageSolid.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Search {

namespace {

// The fill circle is 64 - 2 * 3.5 = 57 wide, which leaves an edge of 3.5 all round.
constexpr float LineWidth = 41, CircleSide = 64, CircleEdge = 3.5f;

Node& AddShape(Builder& snake, std::string name, float side, SolidDesign design) {
  auto shape = snake.Pinned(std::move(name), Anchors(), {side, side});
  shape.Add<DsImageSolid>().SetDesign(std::move(design));
  return shape.Here;
}

}

SnakeColors SearchColor(SearchSnakeColor color) {
  constexpr std::string_view names[] = {"raspberry", "orange", "yellow", "lime", "teal",
                                        "blue",      "lilac",  "rose",   "sky"};
  // Colours count from 1, so 1 gives raspberry and 9 gives sky. A colour of 0 wraps round to the
  // largest std::size_t, so the single check below refuses it too.
  auto index = std::size_t(color) - 1;
  if (index >= std::size(names)) throw std::logic_error(fmt::format("Cor inválida {}", int(color)));
  return {.Edge = fmt::format("search-{}", names[index]), .Fill = fmt::format("search-{}-wash", names[index])};
}

// The edge of the circle is behind the stroke and its inside in front of it, so that both have one outline.
SearchSelectionSnakeController& SearchSelectionSnakeController::Add(Builder layer, Vec2 first, Vec2 last,
                                                                    SearchSnakeColor color) {
  auto [edge, fill] = SearchColor(color);
  auto node = layer.Filling("Snake");
  auto& snake = node.Add<SearchSelectionSnakeController>();
  snake.group_ = node.Add<CanvasGroup>();
  snake.circle_ = AddShape(node, "Circle", CircleSide, {.Solid = "dot", .Fill = edge});
  snake.stroke_ = AddShape(node, "Stroke", LineWidth, {.Solid = "search-stroke", .Fill = fill, .Outline = edge});
  snake.circleFill_ = AddShape(node, "CircleFill", CircleSide - 2 * CircleEdge, {.Solid = "dot", .Fill = fill});

  snake.first_ = first;
  snake.last_ = last;
  // The width has to be set before SetEnd, which already sizes the stroke with it.
  snake.width_ = LineWidth;
  snake.SetEnd(last);
  // Scale 0 hides both circles, so without EnableSelectionCircle the snake is a plain stroke.
  snake.SetCircleScale(0);
  return snake;
}

void SearchSelectionSnakeController::EnableSelectionCircle() {
  SetWidth(0);
  auto widen = Animate(*this).Between(0.0f, LineWidth, 0.2f, [this](float width) { SetWidth(width); });
  show_ = Sequence(*this).Append(widen.With(Ease::OutBack)).Join(ScaleCircle(0, 1, 0.2f).With(Ease::OutBack));
}

void SearchSelectionSnakeController::UpdateSelection(Vec2 last) {
  // The pointer often moves within one tile. Starting the motion again for the same end would only
  // hold it back.
  if (std::exchange(last_, last) == last) return;
  follow_.Kill();
  // Starts from the end as it is drawn, not from the previous goal, so that a change halfway
  // doesn't make the snake jump.
  follow_ = Animate(*this).Between(end_, last, 0.2f, [this](Vec2 end) { SetEnd(end); }).With(Ease::OutCirc);
}

Motion SearchSelectionSnakeController::Correct() {
  // Finishes the opening first, or two motions would set the scale of the circle at once.
  show_.Complete();
  auto blink = Animate(group_).Alpha(0.2f, 0.1f).With(Ease::OutBack).Loop(2).BackAndForth();
  // Starts from the present scale, because the circle of a snake made for a hint is still at 0 and
  // must not flash up.
  return Sequence(*this).Append(blink).Join(ScaleCircle(circle_->Place.Scale().X, 0, 0.3f).With(Ease::InBack));
}

void SearchSelectionSnakeController::Wrong() {
  show_.Complete();
  // The state that calls this may end at once, since the snake removes its own node after the
  // fade.
  Sequence(*this)
      .Append(Animate(group_).Alpha(0, 0.2f))
      .Join(ScaleCircle(1, 0, 0.2f).With(Ease::InBack))
      .OnComplete([this] { Owner().Destroy(); });
}

Motion SearchSelectionSnakeController::ScaleCircle(float from, float to, float seconds) {
  return Animate(*this).Between(from, to, seconds, [this](float scale) { SetCircleScale(scale); });
}

void SearchSelectionSnakeController::SetCircleScale(float scale) {
  circle_->Place.SetScale(scale);
  circleFill_->Place.SetScale(scale);
}

void SearchSelectionSnakeController::SetEnd(Vec2 end) {
  end_ = end;
  circle_->Place.SetAnchoredPosition(end);
  circleFill_->Place.SetAnchoredPosition(end);
  UpdateStroke();
}

void SearchSelectionSnakeController::SetWidth(float width) {
  width_ = width;
  UpdateStroke();
}

void SearchSelectionSnakeController::UpdateStroke() {
  Vec2 way = end_ - first_;
  auto& place = stroke_->Place;
  place.SetAnchoredPosition(first_ + way / 2);
  // The extra width carries the stroke half a width past the centre of each end tile. From (0, 0)
  // to (100, 0) with width 41, it is 141 long around (50, 0); if both ends are the same, it is a
  // square of 41.
  place.SetSize({way.Length() + width_, width_});
  place.SetRotation(std::atan2(way.Y, way.X) * 180 / std::numbers::pi_v<float>);
}

}
