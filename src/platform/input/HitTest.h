#pragma once
#include "platform/geometry/Geometry.h"

namespace Platform {

class Node;

// The topmost node at a pixel that catches the pointer, or null.
Node* TopmostAt(Vec2 pixel);

// True if a press at the pixel reaches the node: nothing in front of it catches the press, and no group locks the node.
// The node needs no Visual, and the pixel may lie outside its rectangle.
bool CanReach(const Node&, Vec2 pixel);
// True if a press reaches the node somewhere in the visible part of its rectangle.
bool CanReach(const Node&);
// True if the press is caught by another root canvas in front of the node: a dialog, an alert or a blocker.
bool IsUnderOtherCanvas(const Node&, Vec2 pixel);

// True if the pixel lies in the node's rectangle. A node at scale 0 contains none.
bool Contains(const Node&, Vec2 pixel);

}
