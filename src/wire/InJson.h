#pragma once
#include <utility>

#include "pelto/json/FormOf.h"
#include "wire/Record.h"

// Compiles the description of a record. Use it only in source files.
#define IN_JSON(Type)                                                              \
  static_assert(DescribesAllMembers<Type>, "RECORD(" #Type ", …) lacks a member"); \
  const ClassDescription& InJson(std::type_identity<Type>) { return DescriptionOf<Type>; }

namespace Wire {

// Converts to any type. A struct has as many members as the largest number of these from which it can be made.
struct AnyValue {
  template <class T>
  operator T() const;
};

template <class T, std::size_t... Index>
constexpr bool Takes(std::index_sequence<Index...>) {
  return requires { T{(void(Index), AnyValue())...}; };
}

template <class T>
constexpr bool DescribesAllMembers = [] {
  constexpr auto described = Describing::BasesOf<T>.size() + Describing::MembersOf<T>.size();
  return !Takes<T>(std::make_index_sequence<described + 1>());
}();

}
