#pragma once
#include <functional>

#include "pelto/ui/Builder.h"

namespace Pelto {

// A screen, a dialog or a row, given by the function that builds it. Each use builds a new copy.
template <class T>
class Template {
public:
  Template() = default;
  template <class Author>
    requires std::is_invocable_r_v<T&, Author, Builder&>
  Template(Author author) : build_(std::move(author)) {}
  template <std::derived_from<T> Special>
  Template(const Template<Special>& other) : build_(other.build_) {}

  explicit operator bool() const { return bool(build_); }

  // Builds a copy under `parent`. Its Created hooks run when it is complete, before this returns.
  T& Under(Node& parent) const {
    T* built = nullptr;
    parent.BuildBelow([&] {
      Builder ui(parent);
      built = &build_(ui);
    });
    return *built;
  }

private:
  template <class>
  friend class Template;

  std::function<T&(Builder&)> build_;
};

template <class T>
T& Builder::Add(const Template<T>& part) {
  return part.Under(Here);
}

}
