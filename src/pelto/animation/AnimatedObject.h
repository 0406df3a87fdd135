#pragma once
#include <functional>
#include <string>

#include "pelto/Pelto.h"
#include "platform/object/Component.h"

namespace Pelto {

class Kinorator;

struct FirstChildOfAll {};
inline constexpr FirstChildOfAll FirstChild{};

// What an animation moves: the thing that plays it, or another one. Animations that many things share can say where in
// these it is to be found.
class AnimatedObject {
public:
  AnimatedObject() = default;
  AnimatedObject(Node&);
  AnimatedObject(const char* name);  // the first one of that name, from the thing itself downwards
  AnimatedObject(FirstChildOfAll);

  explicit operator bool() const { return bool(Look); }
  Node* In(const Kinorator&) const;

private:
  std::function<Node*(const Kinorator&)> Look;
};

// Grounds and badges are seldom meant when an animation asks for the first child.
struct KinoratorChildConfig : Component {
  bool IgnoredAsFirstChild = true;
};

}
