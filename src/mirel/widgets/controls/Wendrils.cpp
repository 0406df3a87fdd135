/*
 * Finds the narrowest width between half the maximum and the maximum, to within 4 units, at which
 * the text is no higher than at the maximum, and reports it as the preferred width.
 */
#include "mirel/widgets/controls/Wendrils.h"

#include "platform/ui/Label.h"

namespace Mirel {

namespace {

float BalancedWidth(const TextLayout& text, float maxWidth) {
  constexpr float Precision = 4;
  if (text.PreferredWidth() <= maxWidth) return maxWidth;
  float height = text.PreferredHeight(maxWidth);
  // The text at wideEnough is never higher than at maxWidth, so the result adds no line.
  float tooNarrow = maxWidth / 2, wideEnough = maxWidth;
  while (wideEnough - tooNarrow > Precision) {
    float middle = (tooNarrow + wideEnough) / 2;
    if (text.PreferredHeight(middle) > height)
      tooNarrow = middle;
    else
      wideEnough = middle;
  }
  return wideEnough;
}

}

Extent Wendrils::Wanted(Axis axis) const {
  if (axis == Axis::Vertical) return {};
  auto& label = *Find<Label>();
  if (label.Text() != measuredText_) {
    measuredText_ = label.Text();
    width_ = BalancedWidth(label.Lines(), maxWidth_);
  }
  return {.Preferred = width_};
}

}
