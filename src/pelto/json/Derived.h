/*
 * Lets the results of described const functions appear in JSON beside the stored members. Each
 * function gets a form that calls it, and its entry joins the table of members, so
 * ClassDescription treats both alike. The specialisation of MembersOf must be visible before the
 * description of the class is used.
 */
#pragma once
#include "pelto/json/FormOf.h"

// Include this in headers of classes that describe const functions as members. Their results are never read back.
namespace Pelto::Describing {

template <class T>
using FunctionsOf =
    boost::describe::describe_members<T, boost::describe::mod_any_access | boost::describe::mod_function>;

template <class T, auto Function>
class DerivedForm final : public JsonForm {
public:
  void Write(const void* object, Json& node, const NodraSettings& settings) const override {
    // A returned reference stays a reference here, so a large member isn't copied just to be
    // written.
    decltype(auto) value = (static_cast<const T*>(object)->*Function)();
    using Type = std::remove_cvref_t<decltype(value)>;
    if constexpr (std::is_pointer_v<Type>) {
      if (!value) return WriteNull(node);
      FormOf<std::remove_cv_t<std::remove_pointer_t<Type>>>.Write(value, node, settings);
    } else {
      FormOf<Type>.Write(&value, node, settings);
    }
  }
  bool Read(void*, const Json&, JsonReading&) const override { return true; }
  bool TakesNull() const override { return true; }
};

template <class T, auto Function>
inline constexpr DerivedForm<T, Function> DerivedFormOf{};

// The functions follow the members: two members and one function give three entries, the function
// last. In hands back the object itself for a function, because its form needs the object for the
// call.
template <class T, std::size_t Count, template <class...> class List, class... Functions>
constexpr auto WithFunctions(const std::array<MemberDescription, Count>& members, List<Functions...>) {
  std::array<MemberDescription, Count + sizeof...(Functions)> all{};
  auto next = std::ranges::copy(members, all.begin()).out;
  ((*next++ = {WireNameOf<T>(Functions::name), &DerivedFormOf<T, Functions::pointer>,
               [](void* object) { return object; }}),
   ...);
  return all;
}

template <class T>
  requires(boost::mp11::mp_size<FunctionsOf<T>>::value > 0)
inline constexpr auto MembersOf<T> = WithFunctions<T>(
    Members<T>(boost::describe::describe_members<T, boost::describe::mod_any_access>()), FunctionsOf<T>());

}
