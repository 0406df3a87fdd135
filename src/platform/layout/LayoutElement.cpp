/*
 * Holds fixed layout wishes for one node and hands them out per axis; values left negative pass
 * through and count as not set in Layout::Wanted.
 */
#include "platform/layout/LayoutElement.h"

#include "platform/object/Node.h"
#include "platform/object/SetterLog.h"

namespace Platform {

void LayoutElement::Set(const Options& options) {
  SetterLog::Note(this);
  if (options_ == options) return;
  options_ = options;
  if (Working()) Layout::Changed(*this);
}

Extent LayoutElement::Wanted(Axis axis) const {
  auto& s = options_;
  if (axis == Axis::Horizontal) return {s.MinWidth, s.PreferredWidth, s.FlexibleWidth};
  return {s.MinHeight, s.PreferredHeight, s.FlexibleHeight};
}

}
