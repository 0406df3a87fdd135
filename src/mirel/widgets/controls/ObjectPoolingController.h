#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/ui/Template.h"

namespace Mirel {

// Removed elements are only hidden, and used again when another one is needed.
template <std::derived_from<Component> T>
class ObjectPoolingController {
public:
  ObjectPoolingController() = default;
  explicit ObjectPoolingController(Node& elementsParent) : elementsParent_(elementsParent) {}

  T& Add(const Template<T>&);  // adds it at the end; an element that is used again keeps its state
  void Remove(T&);
  void Clear();

  // The visible elements, in the order in which they were added.
  const std::vector<Ref<T>>& Elements() const { return elements_; }
  int Count() const { return int(elements_.size()); }
  T& GetElement(int index) const { return *elements_.at(index); }
  T* Last() const { return elements_.empty() ? nullptr : elements_.back().Get(); }

private:
  Ref<Node> elementsParent_;
  std::vector<Ref<T>> pool_, elements_;
};

template <std::derived_from<Component> T>
T& ObjectPoolingController<T>::Add(const Template<T>& kind) {
  auto unused = std::ranges::find_if(pool_, [this](auto& element) { return !std::ranges::count(elements_, element); });
  T& element = unused != pool_.end() ? **unused : *pool_.emplace_back(kind.Under(*elementsParent_));
  element.Owner().MoveLast();
  element.Owner().SetActive(true);
  return *elements_.emplace_back(element);
}

template <std::derived_from<Component> T>
void ObjectPoolingController<T>::Remove(T& element) {
  std::erase(elements_, &element);
  element.Owner().SetActive(false);
}

template <std::derived_from<Component> T>
void ObjectPoolingController<T>::Clear() {
  for (auto& element : std::exchange(elements_, {})) element->Owner().SetActive(false);
}

}
