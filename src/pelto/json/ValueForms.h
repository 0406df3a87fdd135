/*
 * Declares the forms that read and write one value of a class as JSON. A form holds no value: it
 * gets a pointer to it with each call, so one form can serve many objects. EnumForm and ClassForm
 * pass their work on to another form or description, which they hold by reference and which must
 * outlive them.
 */
#pragma once
#include <span>
#include <string>
#include <string_view>

#include "pelto/json/ClassDescription.h"

namespace Pelto {

// The pointer must refer to exactly a T, because the cast from void can't be checked.
template <class T>
class NumberForm final : public JsonForm {
public:
  void Write(const void* value, Json&, const NodraSettings&) const override;
  bool Read(void* value, const Json&, JsonReading&) const override;
};

// Keeps other files from instantiating the template. A new number type needs a line here and its
// counterpart in ValueForms.cpp.
extern template class NumberForm<bool>;
extern template class NumberForm<signed char>;
extern template class NumberForm<unsigned char>;
extern template class NumberForm<short>;
extern template class NumberForm<unsigned short>;
extern template class NumberForm<int>;
extern template class NumberForm<unsigned>;
extern template class NumberForm<long>;
extern template class NumberForm<unsigned long>;
extern template class NumberForm<long long>;
extern template class NumberForm<unsigned long long>;
extern template class NumberForm<float>;
extern template class NumberForm<double>;

// Null is read as an empty text.
class StringForm final : public JsonForm {
public:
  void Write(const void* value, Json&, const NodraSettings&) const override;
  bool Read(void* value, const Json&, JsonReading&) const override;
  bool TakesNull() const override { return true; }
};

// Copies JSON as it is, whatever its kind, so reading can't fail and null stays null.
class NodeForm final : public JsonForm {
public:
  void Write(const void* value, Json&, const NodraSettings&) const override;
  bool Read(void* value, const Json&, JsonReading&) const override;
  bool TakesNull() const override { return true; }
};

// Text is a view, so its characters must outlive the entry, as those of a literal do.
struct EnumName {
  std::string_view Text;
  long long Value;
};

// An enumeration is written as a number. It can also be read from a text with its number or, if described, its name.
class EnumForm final : public JsonForm {
public:
  // The number form must match the enumeration's underlying type, because it accesses the value's
  // memory directly. The names are not copied either.
  constexpr EnumForm(const JsonForm& number, std::span<const EnumName> names) : number_(number), names_(names) {}

  void Write(const void* value, Json&, const NodraSettings&) const override;
  bool Read(void* value, const Json&, JsonReading&) const override;

private:
  const JsonForm& number_;
  std::span<const EnumName> names_;
};

// Lets a described class be used wherever a JsonForm is expected.
class ClassForm final : public JsonForm {
public:
  explicit constexpr ClassForm(const ClassDescription& type) : class_(type) {}

  void Write(const void* value, Json& node, const NodraSettings& to) const override { class_.Write(value, node, to); }
  bool Read(void* value, const Json& node, JsonReading& from) const override { return class_.Read(value, node, from); }

private:
  const ClassDescription& class_;
};

// For types that convert themselves to a text and back, such as identifiers, dates and time spans.
class TextForm final : public JsonForm {
public:
  // Both functions get the address of the value. The parse function returns false for a text it
  // can't convert, and the name then appears in the error message.
  constexpr TextForm(std::string_view name, std::string (*toText)(const void*), bool (*parse)(void*, std::string_view))
      : name_(name), toText_(toText), parse_(parse) {}

  void Write(const void* value, Json&, const NodraSettings&) const override;
  bool Read(void* value, const Json&, JsonReading&) const override;

private:
  std::string_view name_;
  std::string (*toText_)(const void*);
  bool (*parse_)(void*, std::string_view);
};

}
