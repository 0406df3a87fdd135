#include "platform/layout/LayoutElement.h"

#include "platform/object/Node.h"

namespace Platform {

void LayoutElement::Set(const Options& options) {
  if (Settings == options) return;
  Settings = options;
  if (Working()) Layout::Changed(*this);
}

Extent LayoutElement::Wanted(Axis axis) const {
  auto& s = Settings;
  if (axis == Axis::Horizontal) return {s.MinWidth, s.PreferredWidth, s.FlexibleWidth};
  return {s.MinHeight, s.PreferredHeight, s.FlexibleHeight};
}

}
