#pragma once
#include <cmath>
#include <cstdint>
#include <memory>
#include <vector>

namespace Platform {

// While a thing grows or shrinks, one drawing is used for several frames. Otherwise each frame would make a new one.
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

    if (lastMiss_ != frame) missBeforeLast_ = std::exchange(lastMiss_, frame);
    bool moves = missBeforeLast_ + 1 == frame && wanted.WantedSince + 2 > frame;
    if (Entry* near = moves ? FindNear(size) : nullptr) {
      near->Wanted = frame;
      return {*near->Made, near->Size, false};
    }
    wanted.Made = std::make_unique<Drawing>();
    return {*wanted.Made, size, true};
  }

private:
  struct Entry {
    float Size;
    // The last frame that asked for this size, and the first one since which every frame did.
    std::uint32_t Wanted, WantedSince;
    std::unique_ptr<Drawing> Made;
  };

  Entry& Find(float size, std::uint32_t frame) {
    for (auto& entry : entries_) {
      if (entry.Size == size) return entry;
    }
    std::erase_if(entries_, [&](const Entry& entry) { return entry.Wanted + (entry.Made ? 600 : 1) < frame; });
    return entries_.emplace_back(size, 0, frame, nullptr);
  }

  // Returns the drawing with the nearest size that is sharp enough while the thing changes its size.
  Entry* FindNear(float size) {
    Entry* best = nullptr;
    for (auto& entry : entries_) {
      bool suits = entry.Made && entry.Size >= size * 0.7f && entry.Size <= size * 2;
      if (suits && (!best || std::abs(entry.Size - size) < std::abs(best->Size - size))) best = &entry;
    }
    return best;
  }

  std::vector<Entry> entries_;
  std::uint32_t lastMiss_ = 0, missBeforeLast_ = 0;  // the last two frames that asked for a missing size
};

}
