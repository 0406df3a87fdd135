#include "platform/draw/particles/Gradient.h"

namespace Platform {

Gradient::Gradient(std::vector<Key> keys) : Keys(std::move(keys)) {
  if (Keys.empty()) Keys.push_back({0, Color::White});
  std::ranges::sort(Keys, {}, &Key::At);
}

Color Gradient::At(float at) const {
  auto next = std::ranges::upper_bound(Keys, at, {}, &Key::At);
  if (next == Keys.begin()) return next->Paint;
  auto last = std::prev(next);
  if (next == Keys.end()) return last->Paint;
  return Lerp(last->Paint, next->Paint, (at - last->At) / (next->At - last->At));
}

}
