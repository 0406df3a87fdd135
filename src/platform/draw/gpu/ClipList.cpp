#include "platform/draw/gpu/ClipList.h"

#include "platform/draw/gpu/Quad.h"

namespace Platform {

namespace {

constexpr float Far = 1e6f;
constexpr Rect Everywhere{-Far, -Far, 2 * Far, 2 * Far};

}

void ClipList::Clear() {
  All.assign(1, {{}, 0, true, Everywhere, Everywhere});
  NextBatch();
}

int ClipList::Add(int parent, const Matrix& place, const Rect& area, PerCorner<float> radius) {
  Quad quad = Quad::Sharp(place, area);
  quad.Round(radius, place.Stretch());
  float largest = std::ranges::max(quad.Radii);
  bool sharp = quad.Upright() && largest == 0 && All[parent].Sharp;

  Rect bounds = quad.Reach().Grown(-1);
  // The largest upright rectangle in a rounded one leaves out this much of each corner.
  Rect sure = quad.Upright() ? bounds.Grown(-0.3f * largest) : Rect{};
  Entry shape{quad.Center, quad.Half, quad.AxisX, quad.AxisY, quad.Radii, 0, {}};
  All.push_back({shape, parent, sharp, bounds.Common(All[parent].Bounds), sure.Common(All[parent].Sure)});
  return int(All.size()) - 1;
}

ClipList::Relation ClipList::Of(int clip, const Rect& pixels) const {
  const Clip& at = All[clip];
  if (!at.Bounds.Overlaps(pixels)) return Relation::Outside;
  bool inside = at.Sure.Contains(pixels.Min()) && at.Sure.Contains(pixels.Max());
  return inside ? Relation::Inside : Relation::Crossing;
}

int ClipList::Slot(int clip) {
  if (clip == None) return 0;
  if (All[clip].InBatch == CurrentBatch) return All[clip].Slot;

  int parent = Slot(All[clip].Parent);
  if (parent < 0 || Entries.size() > Most) return -1;
  All[clip].Shape.Parent = float(parent);
  All[clip].InBatch = CurrentBatch;
  All[clip].Slot = int(Entries.size());
  Entries.push_back(All[clip].Shape);
  return All[clip].Slot;
}

void ClipList::NextBatch() {
  ++CurrentBatch;
  Entries.assign(1, {});
}

}
