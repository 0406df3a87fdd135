#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/ui/Template.h"

namespace Mirel {

// The repeated children of one container. Those that are removed are hidden, and shown again instead of new ones.
template <std::derived_from<Component> T>
class ObjectPoolingController {
public:
  ObjectPoolingController() = default;
  explicit ObjectPoolingController(Node& elementsParent) : elementsParent_(elementsParent) {}

  T& Add(const Template<T>&);  // at the end; a reused element is as it was left
  void Remove(T&);
  void Clear();

  const std::vector<Ref<T>>& Elements() const { return elements_; }  // in use, in the order of adding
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
