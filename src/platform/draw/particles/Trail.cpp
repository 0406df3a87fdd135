/*
 * Remembers where a moving head has been and draws the path as one band that changes width and
 * colour towards its end. `Step` adds points at the front and drops old ones at the back.
 */
#include "platform/draw/particles/Trail.h"

#include "platform/draw/Painter.h"

namespace Platform {

void Trail::Step(Vec2 head, float seconds) {
  for (Point& point : points_) point.Age += seconds;
  while (!points_.empty() && points_.back().Age > Lifetime) points_.pop_back();
  // A resting head adds no point, so the trail runs out behind it.
  if (points_.empty() || points_.front().Position != head) points_.push_front({head, 0});
}

void Trail::Draw(Painter& painter, const Matrix& place) const {
  if (!IsAlive()) return;
  std::vector<Vertex> band;
  std::vector<std::uint16_t> corners;
  // Starts above 0 because `part` divides by it.
  float length = 1e-6f, passed = 0;
  for (std::size_t i = 1; i < points_.size(); ++i) length += (points_[i].Position - points_[i - 1].Position).Length();

  // Each point becomes four vertices: clear, full, full, clear. The clear edges are a pixel wide and look smooth.
  for (std::size_t i = 0; i < points_.size(); ++i) {
    Vec2 before = place * points_[i ? i - 1 : 0].Position,
         after = place * points_[std::min(i + 1, points_.size() - 1)].Position;
    Vec2 along = after - before;
    Vec2 side = Vec2{-along.Y, along.X} / std::max(along.Length(), 1e-6f), center = place * points_[i].Position;

    if (i) passed += (points_[i].Position - points_[i - 1].Position).Length();
    float part = passed / length;
    // The vertices are already placed, so the width has to be scaled here.
    float half = std::lerp(Width, EndWidth, part) * WidthMultiplier * place.Stretch() / 2;
    Color paint = Paint.At(part), clear = paint.WithAlpha(0);
    // Indices have 16 bits, which limits a band to 16384 points.
    auto first = std::uint16_t(band.size());
    for (auto [away, color] :
         {std::pair{-half - 0.5f, clear}, {-half + 0.5f, paint}, {half - 0.5f, paint}, {half + 0.5f, clear}}) {
      band.push_back({.Position = center + side * away, .Paint = {color, color, color}});
    }
    if (i == 0) continue;
    for (int strip = 0; strip < 3; ++strip) {
      // Point 1 starts at vertex 4, so its first strip is the triangles 0, 1, 5 and 0, 5, 4.
      auto at = std::uint16_t(first + strip), last = std::uint16_t(at - 4);
      for (int corner : {int(last), last + 1, at + 1, int(last), at + 1, int(at)})
        corners.push_back(std::uint16_t(corner));
    }
  }
  painter.Triangles({}, band, corners);
}

}
