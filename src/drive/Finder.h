#pragma once
#include <string>
#include <vector>

#include "platform/object/Node.h"

namespace Drive {

using namespace Platform;

// Finds things on the screen as a person would name them: by the text that stands there, or by their name.
class Finder {
public:
  // What is seen: active, not faded out, inside the window.
  static std::vector<Node*> All(const std::string& textOrName);
  static Node* First(const std::string& textOrName);

  static Vec2 PixelOf(const Node&);        // its middle
  static std::string TextOf(const Node&);  // without tags; empty when it has none

  static std::string Tree();  // all that is active, a line each
};

}
