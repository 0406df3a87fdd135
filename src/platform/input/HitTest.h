#pragma once
#include "platform/geometry/Geometry.h"

namespace Platform {

class Node;

// The topmost thing at a pixel that catches the pointer; none where there is nothing.
Node* TopmostAt(Vec2 pixel);

}
