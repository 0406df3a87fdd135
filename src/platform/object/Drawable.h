#pragma once
#include "platform/object/Component.h"

namespace Platform {

class Drawing;

class Drawable : public Component {
public:
  // Called before the node is drawn. Fades and clips set here apply to the node and its descendants.
  virtual void Open(Drawing&) {}
  virtual void Draw(Drawing&) {}

  // The drawing order among the pieces of a board. Outside of a board, the order of the tree decides.
  int Order = 0;
};

}
