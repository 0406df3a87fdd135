/*
 * Turns optional values, pointers, lists, sets and maps into JSON by handing the inner values to
 * the forms of their own types. The forms hold no data themselves and work on the container behind
 * the untyped address. When an inner read fails, false is passed upwards, and lists and maps add
 * the index or key to the error's path.
 */
#pragma once
#include <optional>

#include "pelto/json/NodraSettings.h"

namespace Pelto {

template <class T>
class OptionalForm final : public JsonForm {
public:
  void Write(const void* value, Json& node, const NodraSettings& settings) const override {
    const auto& optional = *static_cast<const T*>(value);
    optional ? FormOf<Held>.Write(&*optional, node, settings) : WriteNull(node);
  }
  bool Read(void* value, const Json& node, JsonReading& reading) const override {
    auto& optional = *static_cast<T*>(value);
    optional.reset();
    // The value is made before it is read, so members missing from the JSON can keep their initial
    // values.
    return IsNull(node) || FormOf<Held>.Read(&optional.emplace(), node, reading);
  }
  bool TakesNull() const override { return true; }

private:
  using Held = typename T::value_type;
};

// A pointer to an abstract class can hold an object of any registered class that is derived from it.
template <class T>
class PointerForm final : public JsonForm {
public:
  void Write(const void* value, Json& node, const NodraSettings& settings) const override {
    const Held* held = static_cast<const T*>(value)->get();
    if (!held) return WriteNull(node);
    // The form of an abstract class would miss the members of the derived class, so the run-time
    // type picks the description. The dynamic_cast yields the address of the whole object, which
    // that description needs.
    if constexpr (std::is_abstract_v<Held>)
      settings.ClassOf(typeid(*held)).Write(dynamic_cast<const void*>(held), node, settings);
    else
      FormOf<Held>.Write(held, node, settings);
  }

  bool Read(void* value, const Json& node, JsonReading& reading) const override {
    auto& pointer = *static_cast<T*>(value);
    pointer.reset();
    if (IsNull(node)) return true;
    if constexpr (std::is_abstract_v<Held>) {
      // The object is later deleted through its base.
      static_assert(std::has_virtual_destructor_v<Held>);
      const auto* type = reading.Settings.FindClass(node, typeid(Held), reading);
      if (!type) return false;
      void* made = type->Create();
      // Create and Read use the address of the whole object, but the pointer needs that of its
      // Held part, which As finds. FindClass has already checked that Held is a base. The pointer
      // owns the object before the read begins, so a failure there doesn't leak it.
      pointer = T(static_cast<Held*>(type->As(typeid(Held), made)));
      return type->Read(made, node, reading);
    } else {
      pointer = T(new Held);
      return FormOf<Held>.Read(pointer.get(), node, reading);
    }
  }
  bool TakesNull() const override { return true; }

private:
  using Held = typename T::element_type;
};

template <class T>
class ListForm final : public JsonForm {
public:
  void Write(const void* value, Json& node, const NodraSettings& settings) const override {
    WriteList(node);
    for (const Item& item : *static_cast<const T*>(value)) FormOf<Item>.Write(&item, Append(node), settings);
  }
  bool Read(void* value, const Json& node, JsonReading& reading) const override {
    if (!ExpectList(node, reading)) return false;
    // Makes all items at once, so Item needs a default constructor. The swap at the end leaves the
    // old list untouched if an item fails.
    T list(Count(node));
    std::size_t index = 0;
    for (Item& item : list) {
      if (!FormOf<Item>.Read(&item, At(node, index), reading)) return reading.In(index);
      ++index;
    }
    static_cast<T*>(value)->swap(list);
    return true;
  }

private:
  using Item = typename T::value_type;
};

template <class T>
class SetForm final : public JsonForm {
public:
  void Write(const void* value, Json& node, const NodraSettings& settings) const override {
    const auto& set = *static_cast<const T*>(value);
    Items items(set.begin(), set.end());
    FormOf<Items>.Write(&items, node, settings);
  }
  bool Read(void* value, const Json& node, JsonReading& reading) const override {
    // Goes through a vector, because the items of a set can't be changed in place. Equal items
    // merge: [1, 1, 2] gives a set of two.
    Items items;
    if (!FormOf<Items>.Read(&items, node, reading)) return false;
    *static_cast<T*>(value) = T(items.begin(), items.end());
    return true;
  }

private:
  using Items = std::vector<typename T::value_type>;
};

// A map becomes an object with a member for each entry. Keys that are numbers or enumerations become decimal texts.
template <class T>
class MapForm final : public JsonForm {
public:
  void Write(const void* value, Json& node, const NodraSettings& settings) const override {
    WriteObject(node);
    for (const auto& [key, item] : *static_cast<const T*>(value))
      FormOf<Item>.Write(&item, Append(node, FormOf<Key>, &key), settings);
  }
  bool Read(void* value, const Json& node, JsonReading& reading) const override {
    auto& map = *static_cast<T*>(value);
    // Unlike a list, the map is filled directly, so after a failure its old entries are gone and
    // some new ones may be in it.
    map.clear();
    if (!ExpectObject(node, reading)) return false;
    for (std::size_t i = 0; i < Count(node); ++i) {
      auto [name, member] = MemberAt(node, i);
      Key key{};
      if (!ReadKey(FormOf<Key>, &key, name, reading)) return reading.In(name);
      if (!FormOf<Item>.Read(&map[std::move(key)], member, reading)) return reading.In(name);
    }
    return true;
  }

private:
  using Key = typename T::key_type;
  using Item = typename T::mapped_type;
};

}
