#pragma once
#include <array>
#include <vector>

#include "platform/draw/Styles.h"
#include "platform/geometry/Geometry.h"

namespace Platform {

// Most shapes lie completely inside or outside of a clip. Only those that cross its edge need the clip in the shader.
class ClipList {
public:
  static constexpr int None = 0, Most = 255;

  // The clip in the memory layout that the shader reads.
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
  // True if the clip and all clips around it are upright rectangles. Together they are one upright rectangle.
  bool IsSharp(int clip) const { return clips_[clip].Sharp; }
  const Rect& Bounds(int clip) const { return clips_[clip].Bounds; }

  // Returns the clip's number in the shader, or -1 if the batch has no room for another clip.
  int Slot(int clip);
  void NextBatch();
  const std::vector<Entry>& Batch() const { return batch_; }

private:
  struct Clip {
    Entry Shape;
    int Parent;
    bool Sharp;
    Rect Bounds, Sure;  // nothing outside of Bounds is visible, everything inside of Sure is
    int Slot = 0;
    unsigned InBatch = 0;
  };

  std::vector<Clip> clips_;
  std::vector<Entry> batch_;
  unsigned batchNumber_ = 1;
};

}
