/*
 * Keeps the nested clips and tells whether a shape lies inside, outside or across the edge. Add
 * narrows each clip's bounds by its parent's, so Of looks at one clip alone. Slot copies a clip
 * into the current batch for the shader, and NextBatch empties that batch while the clips stay
 * until Clear.
 */
#include "platform/draw/gpu/ClipList.h"

#include "platform/draw/gpu/Quad.h"

namespace Platform {

namespace {

constexpr float Far = 1e6f;
constexpr Rect Everywhere{-Far, -Far, 2 * Far, 2 * Far};

}

void ClipList::Clear() {
  clips_.assign(1, {{}, 0, true, Everywhere, Everywhere});
  NextBatch();
}

int ClipList::Add(int parent, const Matrix& place, const Rect& area, PerCorner<float> radius) {
  Quad quad = Quad::Sharp(place, area);
  quad.Round(radius, place.Stretch());
  // A corner of radius 10 cuts off 10 * (1 - 0.707) = 2.93 pixels on each side, which the factor
  // 0.3 below rounds up.
  float largest = std::ranges::max(quad.Radii);
  bool sharp = quad.Upright() && largest == 0 && clips_[parent].Sharp;

  Rect bounds = quad.Reach().Grown(-1);
  // An upright rectangle inside a rounded one: it is smaller by this much on each side.
  Rect sure = quad.Upright() ? bounds.Grown(-0.3f * largest) : Rect{};
  Entry shape{quad.Center, quad.Half, quad.AxisX, quad.AxisY, quad.Radii, 0, {}};
  clips_.push_back({shape, parent, sharp, bounds.Common(clips_[parent].Bounds), sure.Common(clips_[parent].Sure)});
  return int(clips_.size()) - 1;
}

ClipList::Relation ClipList::Of(int clip, const Rect& pixels) const {
  const Clip& at = clips_[clip];
  if (!at.Bounds.Overlaps(pixels)) return Relation::Outside;
  bool inside = at.Sure.Contains(pixels.Min()) && at.Sure.Contains(pixels.Max());
  return inside ? Relation::Inside : Relation::Crossing;
}

int ClipList::Slot(int clip) {
  if (clip == None) return 0;
  if (clips_[clip].InBatch == batchNumber_) return clips_[clip].Slot;

  // Parents go first: in a new batch, clip 2 inside clip 1 gets slot 2 and Parent 1.
  int parent = Slot(clips_[clip].Parent);
  if (parent < 0 || batch_.size() > Most) return -1;
  clips_[clip].Shape.Parent = float(parent);
  clips_[clip].InBatch = batchNumber_;
  clips_[clip].Slot = int(batch_.size());
  batch_.push_back(clips_[clip].Shape);
  return clips_[clip].Slot;
}

void ClipList::NextBatch() {
  // A higher number outdates the InBatch marks of all clips at once.
  ++batchNumber_;
  batch_.assign(1, {});
}

}
