#pragma once
#include <memory>
#include <string>
#include <vector>

#include "platform/object/Drawable.h"
#include "platform/object/Place.h"

namespace Platform {

class Lens;

// A thing in the scene tree: a name, a place, components, and the nodes below it. The tree owns them all.
// Later children are drawn over earlier ones.
class Node final : public Object {
public:
  explicit Node(std::string name);
  ~Node() override;

  std::string Name;
  class Place Place;

  Node* Parent() const { return Above; }
  const std::vector<std::shared_ptr<Node>>& Children() const { return Below; }
  std::string Path() const;  // "(Home) => List/Card"

  Node& AddChild(std::string name);
  // Into the parent's own space, or staying where it is on the screen.
  enum class Keep { LocalPlace, WorldPlace };
  void MoveTo(Node& parent, Keep = Keep::LocalPlace);
  int SiblingIndex() const;
  void SetSiblingIndex(int);
  void MoveFirst() { SetSiblingIndex(0); }
  void MoveLast() { SetSiblingIndex(int(Above->Below.size())); }

  bool IsActive() const { return Live; }  // with all above it
  bool IsSetActive() const { return Shown; }
  void SetActive(bool);

  // What is added below while this runs hears of its creation when all of it is in place.
  template <class Building>
  void BuildBelow(Building&&);

  // Leaves the tree, layout, drawing and hit tests at once. The memory goes at the end of the frame.
  void Destroy();
  void DestroyChildren();

  template <class T, class... Args>
  T& Add(Args&&...);
  template <class T>
  T* Find() const;
  template <class T>
  T* FindAbove() const;
  template <class T>
  T* FindBelow() const;  // depth first, this node first
  template <class T>
  std::vector<T*> FindAllBelow() const;  // inactive ones too
  const std::vector<std::shared_ptr<Component>>& Components() const { return Parts; }

  const std::vector<Drawable*>& Drawables() const { return Shows; }

  // Kept by components for those who walk the tree, so that they need not ask every one of them.
  bool MindsPlace = false;      // its components hear when that may differ
  bool DrawnApart = false;      // a canvas of its own
  bool SortsPieces = false;     // a board
  Lens* SeenThrough = nullptr;  // shows the node and all below it in its own way

private:
  friend class Component;
  friend class Stage;

  void Attach(std::shared_ptr<Component>);
  void UpdateActive();
  void WakeComponents();
  void TellComponents();
  void End();
  void ShowBuilt();

  Node* Above = nullptr;
  std::vector<std::shared_ptr<Node>> Below;
  std::vector<std::shared_ptr<Component>> Parts;
  std::vector<Drawable*> Shows;
  bool Shown = true;
  bool UnderWay = false;  // being built
  int Builders = 0;
  bool Live = false;
};

template <class Building>
void Node::BuildBelow(Building&& build) {
  struct Finish {
    Node& Parent;
    ~Finish() {
      if (--Parent.Builders == 0) Parent.ShowBuilt();
    }
  };
  Builders++;
  Finish finish{*this};
  build();
}

template <class T, class... Args>
T& Node::Add(Args&&... args) {
  auto part = std::make_shared<T>(std::forward<Args>(args)...);
  Attach(part);
  return *part;
}

template <class T>
T* Node::Find() const {
  for (auto& part : Parts)
    if (auto* found = dynamic_cast<T*>(part.get())) return found;
  return nullptr;
}

template <class T>
T* Node::FindAbove() const {
  for (auto* node = this; node; node = node->Above)
    if (auto* found = node->Find<T>()) return found;
  return nullptr;
}

template <class T>
T* Node::FindBelow() const {
  if (auto* found = Find<T>()) return found;
  for (auto& child : Below)
    if (auto* found = child->FindBelow<T>()) return found;
  return nullptr;
}

template <class T>
std::vector<T*> Node::FindAllBelow() const {
  std::vector<T*> found;
  auto search = [&](this auto&& self, const Node& node) -> void {
    for (auto& part : node.Parts)
      if (auto* match = dynamic_cast<T*>(part.get())) found.push_back(match);
    for (auto& child : node.Below) self(*child);
  };
  search(*this);
  return found;
}

template <class T>
T* Component::Find() const {
  return Owner().Find<T>();
}
template <class T>
T* Component::FindAbove() const {
  return Owner().FindAbove<T>();
}

}
