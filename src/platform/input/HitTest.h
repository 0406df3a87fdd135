#pragma once
#include "platform/geometry/Geometry.h"

namespace Platform {

class Node;

// The topmost node at a pixel that catches the pointer, or null.
Node* TopmostAt(Vec2 pixel);

// True if a press at the pixel reaches the node, also beside its rectangle, and no group locks the node.
bool CanReach(const Node&, Vec2 pixel);
// True if a press reaches the node somewhere in the visible part of its rectangle.
bool CanReach(const Node&);
// True if the press is caught by another root canvas in front of the node: a dialog, an alert or a blocker.
bool IsUnderOtherCanvas(const Node&, Vec2 pixel);

// A node at scale 0 contains no pixel.
bool Contains(const Node&, Vec2 pixel);

}
