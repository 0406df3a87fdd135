#pragma once
#include <functional>

#include "pelto/ui/Builder.h"

namespace Pelto {

// A screen, a dialog or a row, as a function that builds it. To have it once more is to build it once more.
template <class T>
class Template {
public:
  Template() = default;
  template <class Author>
    requires std::is_invocable_r_v<T&, Author, Builder&>
  Template(Author author) : Build(std::move(author)) {}
  template <std::derived_from<T> Special>
  Template(const Template<Special>& other) : Build(other.Build) {}

  explicit operator bool() const { return bool(Build); }

  // Nothing in it hears of its creation before all is in place; then all do, before the caller goes on.
  T& Under(Node& parent) const {
    T* built = nullptr;
    parent.BuildBelow([&] {
      Builder ui(parent);
      built = &Build(ui);
    });
    return *built;
  }

private:
  template <class>
  friend class Template;

  std::function<T&(Builder&)> Build;
};

template <class T>
T& Builder::Add(const Template<T>& part) {
  return part.Under(Here);
}

}
