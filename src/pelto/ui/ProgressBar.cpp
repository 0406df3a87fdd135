/*
 * Shows a value by moving the right anchor of the first child, after limiting it to 0 to 1; at 0
 * the child is switched off.
 */
#include "pelto/ui/ProgressBar.h"

#include "platform/object/Node.h"

namespace Pelto {

void ProgressBar::SetValue(float value) {
  value_ = std::clamp(value, 0.0f, 1.0f);
  auto& fill = *Owner().Children().front();
  fill.Place.SetAnchors({{0, 0}, {value_, 1}});
  fill.SetActive(value_ > 0);
}

}
