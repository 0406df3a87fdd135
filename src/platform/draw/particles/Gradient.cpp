/*
 * Sorts colour keys once and blends between the two neighbours of a position.
 */
#include "platform/draw/particles/Gradient.h"

namespace Platform {

Gradient::Gradient(std::vector<Key> keys) : keys_(std::move(keys)) {
  if (keys_.empty()) keys_.push_back({0, Color::White});
  std::ranges::sort(keys_, {}, &Key::At);
}

Color Gradient::At(float at) const {
  auto next = std::ranges::upper_bound(keys_, at, {}, &Key::At);
  if (next == keys_.begin()) return next->Paint;
  auto last = std::prev(next);
  if (next == keys_.end()) return last->Paint;
  // `next` lies strictly after `at`, so the divisor isn't 0 even with duplicate keys.
  return Lerp(last->Paint, next->Paint, (at - last->At) / (next->At - last->At));
}

}
