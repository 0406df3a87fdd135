#pragma once
#include <memory>
#include <string>
#include <vector>

#include "platform/object/Drawable.h"
#include "platform/object/Place.h"

namespace Platform {

class Lens;

// A node owns its components and children. Later children are drawn over earlier ones.
class Node final : public Object {
public:
  explicit Node(std::string name);
  ~Node() override;

  std::string Name;
  class Place Place;

  Node* Parent() const { return parent_; }
  const std::vector<std::shared_ptr<Node>>& Children() const { return children_; }
  std::string Path() const;  // "(Home) => List/Card"

  Node& AddChild(std::string name);
  // What stays the same in MoveTo: the place relative to the parent, or the place on the screen.
  enum class Keep { LocalPlace, WorldPlace };
  void MoveTo(Node& parent, Keep = Keep::LocalPlace);
  int SiblingIndex() const;
  void SetSiblingIndex(int);
  void MoveFirst() { SetSiblingIndex(0); }
  void MoveLast();

  bool IsActive() const { return active_; }  // true if this node and all its ancestors are active
  bool IsSetActive() const { return setActive_; }
  void SetActive(bool);

  // Runs the function, which adds children. They stay inactive until it returns, so Created sees them complete.
  template <class Building>
  void BuildBelow(Building&&);

  // Removes the node from the tree, layout, drawing and hit tests at once. Its memory is freed at the end of the frame.
  void Destroy();
  void DestroyChildren();

  template <class T, class... Args>
  T& Add(Args&&...);
  template <class T>
  T* Find() const;
  template <class T>
  T* FindAbove() const;
  template <class T>
  T* FindBelow() const;  // searches this node first, then depth first
  template <class T>
  std::vector<T*> FindAllBelow() const;  // includes inactive ones
  const std::vector<std::shared_ptr<Component>>& Components() const { return components_; }

  const std::vector<Drawable*>& Drawables() const { return drawables_; }

  // Components set these flags, so that drawing, layout and hit tests need not search for the components.
  bool MindsPlace = false;      // a component wants PlaceChanged
  bool DrawnApart = false;      // it has a canvas that is drawn separately
  bool SortsPieces = false;     // it has a Board
  Lens* SeenThrough = nullptr;  // draws the node and its descendants in place of the usual drawing

private:
  friend class Component;
  friend class Stage;

  void Attach(std::shared_ptr<Component>);
  void UpdateActive();
  void CreateComponents();
  void UpdateComponents();
  void End();
  void ActivateBuiltChildren();

  Node* parent_ = nullptr;
  std::vector<std::shared_ptr<Node>> children_;
  std::vector<std::shared_ptr<Component>> components_;
  std::vector<Drawable*> drawables_;
  bool setActive_ = true;
  bool beingBuilt_ = false;  // true while the BuildBelow that added the node is running
  int openBuilds_ = 0;
  bool active_ = false;
};

template <class Building>
void Node::BuildBelow(Building&& build) {
  struct Finish {
    Node& Parent;
    ~Finish() {
      if (--Parent.openBuilds_ == 0) Parent.ActivateBuiltChildren();
    }
  };
  openBuilds_++;
  Finish finish{*this};
  build();
}

template <class T, class... Args>
T& Node::Add(Args&&... args) {
  auto component = std::make_shared<T>(std::forward<Args>(args)...);
  Attach(component);
  return *component;
}

template <class T>
T* Node::Find() const {
  for (auto& component : components_)
    if (auto* found = dynamic_cast<T*>(component.get())) return found;
  return nullptr;
}

template <class T>
T* Node::FindAbove() const {
  for (auto* node = this; node; node = node->parent_)
    if (auto* found = node->Find<T>()) return found;
  return nullptr;
}

template <class T>
T* Node::FindBelow() const {
  if (auto* found = Find<T>()) return found;
  for (auto& child : children_)
    if (auto* found = child->FindBelow<T>()) return found;
  return nullptr;
}

template <class T>
std::vector<T*> Node::FindAllBelow() const {
  std::vector<T*> found;
  auto search = [&](this auto&& self, const Node& node) -> void {
    for (auto& component : node.components_)
      if (auto* match = dynamic_cast<T*>(component.get())) found.push_back(match);
    for (auto& child : node.children_) self(*child);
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
