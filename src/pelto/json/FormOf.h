/*
 * Chooses the form of a type by what the type offers. Full specialisations win, as for
 * std::string, which also looks like a list of characters. Other types are sorted by concepts and
 * must fit just one of them, since two unrelated matches don't compile. A type that fits none gets
 * NoForm with its message.
 */
#pragma once
#include "pelto/json/DescriptionOf.h"
#include "pelto/json/ValueForms.h"

namespace Pelto {

namespace Shape {

/* Described classes are left out, so a description wins over Parse and ToString. */
template <class T>
concept Text = !Described<T> && requires(const T value, std::string_view text) {
  { T::Parse(text) } -> std::same_as<std::optional<T>>;
  { value.ToString() } -> std::same_as<std::string>;
};
template <class T>
concept Vector = !Described<T> && requires(T vector) { vector.X, vector.Y; };
template <class T>
concept Optional = std::same_as<T, std::optional<typename T::value_type>>;
template <class T>
concept Pointer = requires(T pointer, typename T::element_type* object) { pointer.reset(object); };
template <class T>
concept Map = requires { typename T::mapped_type; };
/* Maps have a key_type as well, so only the lack of a mapped_type tells a set apart. */
template <class T>
concept Set = !Map<T> && requires { typename T::key_type; };
template <class T>
concept List = !Map<T> && !Set<T> && requires(T list, typename T::value_type item) { list.insert(list.end(), item); };

}

template <>
inline constexpr StringForm FormOf<std::string>{};
template <>
inline constexpr NodeForm FormOf<Json>{};

/* This fits bool and the character types too; Characters.h takes char32_t out with a full
   specialisation. */
template <class T>
  requires std::is_arithmetic_v<T>
inline constexpr NumberForm<T> FormOf<T>{};

template <class T>
  requires std::is_enum_v<T>
inline constexpr EnumForm FormOf<T>{FormOf<std::underlying_type_t<T>>, Describing::NamesOf<T>};

template <Described T>
inline constexpr ClassForm FormOf<T>{DescriptionOf<T>};

template <Shape::Text T>
inline constexpr TextForm FormOf<T>{
    Describing::CodeName<T>(),
    [](const void* value) { return static_cast<const T*>(value)->ToString(); },
    [](void* value, std::string_view text) {
      /* A text that can't be parsed leaves the value unchanged. */
      auto parsed = T::Parse(text);
      if (parsed) *static_cast<T*>(value) = *std::move(parsed);
      return parsed.has_value();
    },
};

template <Shape::Vector T>
inline constexpr ClassForm FormOf<T>{Describing::VectorOf<T>};
template <Shape::Optional T>
inline constexpr OptionalForm<T> FormOf<T>{};
template <Shape::Pointer T>
inline constexpr PointerForm<T> FormOf<T>{};
template <Shape::List T>
inline constexpr ListForm<T> FormOf<T>{};
template <Shape::Set T>
inline constexpr SetForm<T> FormOf<T>{};
template <Shape::Map T>
inline constexpr MapForm<T> FormOf<T>{};

}
