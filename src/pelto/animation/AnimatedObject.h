#pragma once
#include <functional>

#include "pelto/Pelto.h"
#include "platform/object/Component.h"

namespace Pelto {

class Kinorator;

struct FirstChildOfAll {};
inline constexpr FirstChildOfAll FirstChild{};

// The node that an animation moves: the animator's own by default, a given one, or a descendant found at play time.
class AnimatedObject {
public:
  AnimatedObject() = default;
  AnimatedObject(Node&);
  AnimatedObject(const char* name);  // the first node of that name, starting from the animator's node
  AnimatedObject(FirstChildOfAll);

  explicit operator bool() const { return bool(find_); }
  Node* In(const Kinorator&) const;

private:
  std::function<Node*(const Kinorator&)> find_;
};

// Makes FirstChild skip this node. This is for backgrounds and badges.
struct KinoratorChildConfig : Component {
  bool IgnoredAsFirstChild = true;
};

}
