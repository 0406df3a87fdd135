#include "platform/draw/gpu/ClipList.h"

namespace Platform {

namespace {

constexpr float Far = 1e6f;
constexpr Rect Everywhere{-Far, -Far, 2 * Far, 2 * Far};

}

void ClipList::Clear() {
  All.assign(1, {{}, 0, Everywhere, Everywhere});
  NextBatch();
}

int ClipList::Add(int parent, const Matrix& place, const Rect& area, PerCorner<float> radius) {
  Vec2 x{place.A, place.B}, y{place.C, place.D};
  float wide = std::max(x.Length(), 1e-6f), high = std::max(y.Length(), 1e-6f);
  Entry shape{place * area.Center(), {area.Width * wide / 2, area.Height * high / 2}, x / wide, y / high, {}, 0, {}};
  float largest = 0;
  for (int i = 0; i < 4; ++i) {
    shape.Radii[i] = std::min({radius[i] * place.Stretch(), shape.Half.X, shape.Half.Y});
    largest = std::max(largest, shape.Radii[i]);
  }

  Rect bounds = Around(place * area);
  // The largest upright rectangle in a rounded one leaves out this much of each corner.
  Rect sure = place.Upright() ? bounds.Grown(-0.3f * largest) : Rect{};
  All.push_back({shape, parent, bounds.Common(All[parent].Bounds), sure.Common(All[parent].Sure)});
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
