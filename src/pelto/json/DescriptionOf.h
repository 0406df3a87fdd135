/*
 * Builds the tables for ClassDescription at compile time from what Boost.Describe knows of a
 * class. Names are settled first; then a member gets its form and a function that finds its
 * address, and a described base gets a link to its own description. DescriptionOf joins these
 * parts into one constant for the class, which the forms and the registration refer to by address.
 */
#pragma once
#include <array>
#include <concepts>

#include "pelto/json/ContainerForms.h"
#include "pelto/json/Describe.h"
#include "pelto/json/ValueForms.h"

namespace Pelto {

// Declared early because Base takes its address above the definition.
template <Described T>
extern const ClassDescription DescriptionOf;

namespace Describing {

// Removes the namespaces: "Mirel::Account::Wallet" and "Tav.Mirel.Domain.Wallet" both become "Wallet".
constexpr std::string_view ShortName(std::string_view name) { return name.substr(name.find_last_of(":.") + 1); }

template <class T>
constexpr std::string_view CodeName() {
  std::string_view name = __PRETTY_FUNCTION__;  // "... [T = Mirel::Account::Wallet]"
  name = name.substr(name.find("T = ") + 4);
  // The cut at "<" comes before the namespaces go. Otherwise "Pelto::Box<Other::Thing>" would end
  // as "Thing>" and not as "Box".
  return ShortName(name.substr(0, name.find_first_of("<]")));
}

template <class T>
constexpr std::string_view StoreNameOf() {
  if constexpr (requires { T::StoreName; }) return T::StoreName;
  return {};
}

// A stated TypeName wins, then the end of StoreName, then the name in the code. Renaming a class
// that states neither therefore changes its "_t".
template <class T>
constexpr std::string_view TypeNameOf() {
  if constexpr (requires { T::TypeName; }) return T::TypeName;
  return StoreNameOf<T>().empty() ? CodeName<T>() : ShortName(StoreNameOf<T>());
}

// The first matching entry wins. With {{"CoinCount", "Coins"}}, CoinCount becomes "Coins" and
// other members keep their names.
template <class T>
constexpr std::string_view WireNameOf(std::string_view member) {
  if constexpr (requires { T::WireNames; })
    for (const auto& stated : T::WireNames)
      if (stated.Member == member) return stated.Name;
  return member;
}

template <class T, auto Pointer>
constexpr MemberDescription Member(std::string_view name) {
  using Type = std::remove_reference_t<decltype(std::declval<T&>().*Pointer)>;
  return {name, &FormOf<Type>, [](void* object) -> void* { return &(static_cast<T*>(object)->*Pointer); }};
}

template <class T, class Descriptor>
constexpr BaseDescription Base() {
  using Type = typename Descriptor::type;
  // The casts adjust the address, since the parts of several bases begin at different places in
  // the object.
  BaseDescription base{&typeid(Type), nullptr,
                       [](void* object) -> void* { return static_cast<Type*>(static_cast<T*>(object)); }};
  if constexpr (Described<Type>) base.Class = &DescriptionOf<Type>;
  // A derived class also finds the StoreName that it inherits. Equal addresses show that it has
  // none of its own and would share the store of its base.
  if constexpr (requires { Type::StoreName; })
    static_assert(&T::StoreName != &Type::StoreName, "each stored class needs a StoreName of its own");
  return base;
}

template <class T, template <class...> class List, class... Descriptors>
constexpr std::array<MemberDescription, sizeof...(Descriptors)> Members(List<Descriptors...>) {
  return {Member<T, Descriptors::pointer>(WireNameOf<T>(Descriptors::name))...};
}

template <class T, template <class...> class List, class... Descriptors>
constexpr std::array<BaseDescription, sizeof...(Descriptors)> Bases(List<Descriptors...>) {
  return {Base<T, Descriptors>()...};
}

// Without mod_inherited this lists just the class's own members; those of the bases are reached
// through BasesOf.
template <class T>
inline constexpr auto MembersOf = Members<T>(boost::describe::describe_members<T, boost::describe::mod_any_access>());
template <class T>
inline constexpr auto BasesOf = Bases<T>(boost::describe::describe_bases<T, boost::describe::mod_any_access>());

// A place on a grid or in space has the members "x", "y" and perhaps "z".
template <class T>
constexpr auto Axes() {
  if constexpr (requires { &T::Z; })
    return std::array{Member<T, &T::X>("x"), Member<T, &T::Y>("y"), Member<T, &T::Z>("z")};
  else
    return std::array{Member<T, &T::X>("x"), Member<T, &T::Y>("y")};
}

template <class T>
inline constexpr auto AxesOf = Axes<T>();
// The name is empty, so no "_t" is written even if types are persisted.
template <class T>
inline constexpr ClassDescription VectorOf{{}, {}, &typeid(T), AxesOf<T>, {}, nullptr};

template <class E>
constexpr auto Names() {
  if constexpr (boost::describe::has_describe_enumerators<E>::value)
    return []<template <class...> class List, class... Descriptors>(List<Descriptors...>) {
      return std::array<EnumName, sizeof...(Descriptors)>{{{Descriptors::name, (long long)Descriptors::value}...}};
    }(boost::describe::describe_enumerators<E>());
  else
    return std::array<EnumName, 0>();
}

template <class E>
inline constexpr auto NamesOf = Names<E>();

// Gives null for abstract classes and for those without a default constructor;
// NodraSettings::RegisterType passes over such descriptions.
template <class T>
constexpr auto Create() -> void* (*)() {
  if constexpr (std::default_initializable<T>) return [] -> void* { return new T; };
  return nullptr;
}

}

template <Described T>
inline constexpr ClassDescription DescriptionOf{
    Describing::TypeNameOf<T>(), Describing::StoreNameOf<T>(), &typeid(T),
    Describing::MembersOf<T>,    Describing::BasesOf<T>,       Describing::Create<T>(),
};

}
