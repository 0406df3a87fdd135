#pragma once
#include <memory>
#include <unordered_map>
#include <vector>

#include "platform/draw/gpu/Atlas.h"
#include "platform/draw/gpu/Sizes.h"
#include "platform/type/Face.h"

namespace Platform {

// A letter, drawn for one size. `Box` is relative to the pen position, in pixels.
struct Glyph {
  Region Place;
  Rect Box;
};

// Small letters have four versions, each a quarter of a pixel further to the right, so that they are spaced evenly.
class GlyphSheet {
public:
  static int VersionsAt(float size) { return size < 48 ? 4 : 1; }

  // Returns null for blanks.
  const Glyph* Find(Atlas&, const Face&, float size, std::uint32_t index, int version);

private:
  struct Slot {
    std::unique_ptr<Glyph> Made;
    bool Blank = false;
  };
  std::vector<Slot> slots_;
};

class GlyphStore {
public:
  using Choice = Sizes<GlyphSheet>::Choice;

  Choice SheetFor(const Face&, float size, std::uint32_t frame);

private:
  std::unordered_map<std::uintptr_t, Sizes<GlyphSheet>> faces_;
};

}
