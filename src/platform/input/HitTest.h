#pragma once
#include "platform/geometry/Geometry.h"

namespace Platform {

class Node;

// The topmost node at a pixel that catches the pointer, or null.
Node* TopmostAt(Vec2 pixel);

}
