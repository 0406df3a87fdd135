#pragma once
#include <string>

#include "pelto/Pelto.h"
#include "platform/layout/GridLayout.h"
#include "platform/layout/LinearLayout.h"
#include "platform/object/Node.h"

namespace Pelto {

template <class T>
class Template;

// What a node wants of the row or column around it.
struct Room {
  float Width = -1, Height = -1;  // its own size where nothing is said
  float Grow = 0;                 // its share of what is left
};

// A row or a column: how it lies in its parent, and how its members lie in it.
struct Stack {
  float Width = -1, Height = -1;
  float Grow = 0;
  float Spacing = 0;
  Margins Padding;
  Align Members = Align::Center;
  bool Stretch = true;  // members are as wide as their column, or as high as their row
};

// Builds a piece of the tree. It stands at one node; what it makes lies below that, in the order of the calls.
class Builder {
public:
  explicit Builder(Node& here) : Here(here) {}

  Builder Child(std::string name, const Room& = {});  // to be placed by its parent's layout
  Builder Filling(std::string name, float margin = 0);
  Builder Pinned(std::string name, Anchors, Vec2 size, Vec2 at = {});
  Builder Row(const Stack& = {});
  Builder Column(const Stack& = {});
  Builder Grid(const GridLayout::Options&, const Room& = {});
  Builder Named(std::string name);  // gives this node a name that people and scripts can use

  template <class T, class... Args>
  T& Add(Args&&... args) {
    return Here.Add<T>(std::forward<Args>(args)...);
  }
  template <class T>
  T& Add(const Template<T>&);

  Node& Here;
};

}
