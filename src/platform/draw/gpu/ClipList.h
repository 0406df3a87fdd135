#pragma once
#include <array>
#include <vector>

#include "platform/draw/Styles.h"
#include "platform/geometry/Geometry.h"

namespace Platform {

// Nested clips. Most things lie inside or outside of them as a whole; only what crosses an edge has to tell the shader,
// which knows a limited number of clips for each batch.
class ClipList {
public:
  static constexpr int None = 0, Most = 255;

  // As the shader reads it.
  struct Entry {
    Vec2 Center, Half;
    Vec2 AxisX, AxisY;
    std::array<float, 4> Radii;
    float Parent, Unused[3];
  };

  ClipList() { Clear(); }
  void Clear();
  int Add(int parent, const Matrix&, const Rect&, PerCorner<float> radius);

  enum class Relation { Inside, Outside, Crossing };
  Relation Of(int clip, const Rect& pixels) const;
  // A sharp clip is an upright rectangle, however many it is made of.
  bool IsSharp(int clip) const { return clips_[clip].Sharp; }
  const Rect& Bounds(int clip) const { return clips_[clip].Bounds; }

  // The number by which the shader knows the clip; -1 when the batch has no room for more.
  int Slot(int clip);
  void NextBatch();
  const std::vector<Entry>& Batch() const { return batch_; }

private:
  struct Clip {
    Entry Shape;
    int Parent;
    bool Sharp;
    Rect Bounds, Sure;  // nothing is seen outside of the one, everything inside of the other
    int Slot = 0;
    unsigned InBatch = 0;
  };

  std::vector<Clip> clips_;
  std::vector<Entry> batch_;
  unsigned batchNumber_ = 1;
};

}
