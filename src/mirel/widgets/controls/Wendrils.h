#pragma once
#include <string>

#include "mirel/services/Mirel.h"
#include "platform/layout/Layout.h"

namespace Mirel {

// Makes the lines of the text on this node about equally long. The column must not stretch the text.
class Wendrils : public Component, public LayoutItem {
public:
  explicit Wendrils(float maxWidth) : maxWidth_(maxWidth) {}

  Extent Wanted(Axis) const override;
  int LayoutPriority() const override { return 2; }  // higher than the priority of the text itself

private:
  float maxWidth_;
  mutable std::string measuredText_;
  mutable float width_ = 0;
};

}
