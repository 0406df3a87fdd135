/*
 * Joins the form of a type with one set of settings to turn objects into JSON and back. Writing
 * goes from object to node to text and reading the other way, with failures to read returned as a
 * JsonError. The templates choose the form and pass untyped addresses on. Registered classes
 * belong to this converter's own settings.
 */
#pragma once
#include <expected>
#include <string>

#include "pelto/json/FormOf.h"

namespace Pelto {

class NodraConverter {
public:
  explicit NodraConverter(NodraSettings settings = NodraSettings::DefaultSettings()) : Settings(std::move(settings)) {}

  std::string ToJsonString(const Json&) const;
  template <class T>
  std::string ToJsonString(const T& value) const {
    // The node goes to the overload for Json, which wins because it isn't a template.
    return ToJsonString(ToNodra(value));
  }

  static std::expected<Json, JsonError> Parse(std::string_view text);
  template <class T>
  Json ToNodra(const T& value) const {
    return Build(&value, FormOf<T>);
  }

  template <class T>
  std::expected<T, JsonError> ToObject(std::string_view text) const {
    return Made<T>([&](T& made) { return Read(&made, text, FormOf<T>); });
  }
  // A template, so that a string literal can't become a Json by implicit conversion and end up
  // here.
  template <class T>
  std::expected<T, JsonError> ToObject(const std::same_as<Json> auto& node) const {
    return Made<T>([&](T& made) { return Read(&made, node, FormOf<T>); });
  }

  // Must be called once for each class whose objects are held through an abstract class.
  template <Described T>
  void RegisterType() {
    static_assert(std::default_initializable<T> || std::is_abstract_v<T>, "a constructor without arguments is missing");
    Settings.RegisterType(DescriptionOf<T>);
  }

  // Does the same for an object whose class is known only at run time.
  Json Build(const void* object, const JsonForm&) const;
  std::expected<void, JsonError> Read(void* object, const Json&, const JsonForm&) const;

  NodraSettings Settings;

private:
  std::expected<void, JsonError> Read(void* object, std::string_view text, const JsonForm&) const;

  template <class T, class Reader>
  static std::expected<T, JsonError> Made(const Reader& read) {
    std::expected<T, JsonError> made;
    // A failed read may leave the object half filled, so the error takes its place.
    if (auto done = read(*made); !done) made = std::unexpected(std::move(done.error()));
    return made;
  }
};

}
