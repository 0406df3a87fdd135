#pragma once
#include "platform/object/Component.h"

namespace Platform {

enum class Axis { Horizontal, Vertical };

// Negative values are not set.
struct Extent {
  float Min = -1, Preferred = -1, Flexible = -1;
};

class LayoutItem {
public:
  virtual ~LayoutItem() = default;
  virtual Extent Wanted(Axis) const = 0;
  virtual int LayoutPriority() const { return 0; }
  virtual bool IgnoresLayout() const { return false; }
};

class LayoutController {
public:
  virtual ~LayoutController() = default;
  virtual void Arrange(Axis) = 0;
};

// A tree is arranged horizontally first, because the height of a text depends on its width.
class Layout {
public:
  // The length that the node's components need together. It is never negative.
  static Extent Wanted(const Node&, Axis);
  static bool Takes(const Node&);  // true if the node is active and takes part in its parent's layout

  static void ArrangeNow(Node&);
  static void Update();

  static void Changed(const Component&);
};

// For code that needs final places before the next picture, for example to fit a board into a rectangle.
inline void LayoutNow() { Layout::Update(); }

}
