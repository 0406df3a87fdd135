#pragma once
#include "platform/object/Component.h"

namespace Platform {

enum class Axis { Horizontal, Vertical };

// How long something wants to be. A negative part says nothing.
struct Extent {
  float Min = -1, Preferred = -1, Flexible = -1;
};

// A component that knows how much room its node wants: a text, a picture, a row of others.
class LayoutItem {
public:
  virtual ~LayoutItem() = default;
  virtual Extent Wanted(Axis) const = 0;
  virtual int LayoutPriority() const { return 0; }
  virtual bool IgnoresLayout() const { return false; }
};

// A component that sets the size of its own node or the places of the nodes below.
class LayoutController {
public:
  virtual ~LayoutController() = default;
  virtual void Arrange(Axis) = 0;
};

// The horizontal sizes of a whole tree are settled before the vertical ones, so that texts know where their lines end.
class Layout {
public:
  // What the node's components want together. Never negative.
  static Extent Wanted(const Node&, Axis);
  static bool Takes(const Node&);  // is active and takes part in its parent's layout

  // Makes the places of the node and all below it final.
  static void ArrangeNow(Node&);
  // Makes everything final that has changed since.
  static void Update();

  static void Changed(const Component&);
};

// For who needs final places before the next picture: a board that is about to be fitted into a rectangle.
inline void LayoutNow() { Layout::Update(); }

}
