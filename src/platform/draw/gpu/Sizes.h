#pragma once
#include <cmath>
#include <cstdint>
#include <memory>
#include <vector>

namespace Platform {

// Drawings of one thing, each for a size at which it is shown. While it grows or shrinks, a larger drawing serves for
// several frames: otherwise each frame would leave one behind.
template <class Drawing>
class Sizes {
public:
  struct Choice {
    Drawing& Best;
    float Size;
    bool Exact;
  };

  Choice For(float size, std::uint32_t frame) {
    Entry& wanted = Find(size, frame);
    if (wanted.Wanted + 1 < frame) wanted.WantedSince = frame;
    wanted.Wanted = frame;
    if (wanted.Made) return {*wanted.Made, size, true};

    bool moves = FramesWithMiss(frame) > 2 && wanted.WantedSince + 2 > frame;
    if (!moves) return {wanted.Draw(), size, true};

    Entry* larger = FindLarger(size);
    Entry& best = larger ? *larger : Find(std::floor(size * 1.5f), frame);
    best.Wanted = frame;
    return {best.Draw(), best.Size, false};
  }

private:
  struct Entry {
    float Size;
    std::uint32_t Wanted, WantedSince;  // without a break
    std::unique_ptr<Drawing> Made;

    Drawing& Draw() {
      if (!Made) Made = std::make_unique<Drawing>();
      return *Made;
    }
  };

  Entry& Find(float size, std::uint32_t frame) {
    for (auto& entry : entries_) {
      if (entry.Size == size) return entry;
    }
    std::erase_if(entries_, [&](const Entry& entry) { return entry.Wanted + (entry.Made ? 600 : 1) < frame; });
    return entries_.emplace_back(size, 0, frame, nullptr);
  }

  Entry* FindLarger(float size) {
    Entry* best = nullptr;
    for (auto& entry : entries_) {
      bool suits = entry.Made && entry.Size >= size && entry.Size <= size * 2;
      if (suits && (!best || entry.Size < best->Size)) best = &entry;
    }
    return best;
  }

  // How many frames in a row have asked for a size that wasn't there.
  int FramesWithMiss(std::uint32_t frame) {
    if (lastMiss_ != frame) misses_ = lastMiss_ + 1 == frame ? misses_ + 1 : 1;
    lastMiss_ = frame;
    return misses_;
  }

  std::vector<Entry> entries_;
  std::uint32_t lastMiss_ = 0;
  int misses_ = 0;
};

}
