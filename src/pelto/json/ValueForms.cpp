/*
 * Converts single values between memory and JSON, each through an untyped pointer that the form
 * casts to its own type. Read checks the node's kind first and reports a mismatch to the
 * JsonReading. Numbers are also checked for their range. An enumeration has no conversion of its
 * own but hands the value to the number form it was given, after turning a name into its number.
 */
#include "pelto/json/ValueForms.h"

#include <charconv>

#include "pelto/json/NodraSettings.h"

namespace Pelto {

namespace {

// Converts a float to the double that has the same text: 0.1, not 0.10000000149011612.
double AsPrinted(float value) {
  if (!std::isfinite(value)) return value;
  // The shortest text that restores a float needs about 15 characters, as in "-1.17549435e-38", so
  // it fits.
  char text[32];
  auto end = std::to_chars(text, std::end(text), value).ptr;
  double printed = 0;
  std::from_chars(text, end, printed);
  return printed;
}

template <class T>
bool Fits(const Json& node) {
  // The JSON library keeps unsigned and signed integers apart. Read as signed, a number above the
  // int64 maximum would turn negative and be judged wrongly.
  if (node.is_number_unsigned()) return std::in_range<T>(node.get<std::uint64_t>());
  return std::in_range<T>(node.get<std::int64_t>());
}

}

template <class T>
void NumberForm<T>::Write(const void* value, Json& node, const NodraSettings&) const {
  auto number = *static_cast<const T*>(value);
  if constexpr (std::same_as<T, float>)
    node = AsPrinted(number);
  else
    node = number;
}

template <class T>
bool NumberForm<T>::Read(void* value, const Json& node, JsonReading& reading) const {
  if constexpr (std::same_as<T, bool>) {
    if (!node.is_boolean()) return reading.Misfit(node, "Boolean");
  } else if constexpr (std::floating_point<T>) {
    // Whole numbers are accepted too, so 3 is read as 3.0. The reverse fails below: 3.0 is no
    // integer.
    if (!node.is_number()) return reading.Misfit(node, "Float");
  } else {
    if (!node.is_number_integer()) return reading.Misfit(node, "Integer");
    // Must come before the conversion, which would cut the number off silently: 300 would become
    // 44 in an unsigned char.
    if (!Fits<T>(node)) return reading.Fail(fmt::format("{} is out of range", node.dump()));
  }
  *static_cast<T*>(value) = node.get<T>();
  return true;
}

// The bodies of the template are in this file, so a number type without a line here fails to link.
template class NumberForm<bool>;
template class NumberForm<signed char>;
template class NumberForm<unsigned char>;
template class NumberForm<short>;
template class NumberForm<unsigned short>;
template class NumberForm<int>;
template class NumberForm<unsigned>;
template class NumberForm<long>;
template class NumberForm<unsigned long>;
template class NumberForm<long long>;
template class NumberForm<unsigned long long>;
template class NumberForm<float>;
template class NumberForm<double>;

void StringForm::Write(const void* value, Json& node, const NodraSettings&) const {
  node = *static_cast<const std::string*>(value);
}

bool StringForm::Read(void* value, const Json& node, JsonReading& reading) const {
  if (!node.is_string() && !node.is_null()) return reading.Misfit(node, "String");
  *static_cast<std::string*>(value) = node.is_null() ? "" : node.get_ref<const std::string&>();
  return true;
}

void NodeForm::Write(const void* value, Json& node, const NodraSettings&) const {
  node = *static_cast<const Json*>(value);
}

bool NodeForm::Read(void* value, const Json& node, JsonReading&) const {
  *static_cast<Json*>(value) = node;
  return true;
}

void EnumForm::Write(const void* value, Json& node, const NodraSettings& settings) const {
  number_.Write(value, node, settings);
}

bool EnumForm::Read(void* value, const Json& node, JsonReading& reading) const {
  if (!node.is_string()) return number_.Read(value, node, reading);

  const auto& text = node.get_ref<const std::string&>();
  auto named = std::ranges::find(names_, text, &EnumName::Text);
  // A text that is no known name is parsed as JSON without exceptions: "3" gives the number 3,
  // while "Blue" gives a discarded value, which is no number and is reported as an unknown name.
  auto number = named == names_.end() ? Json::parse(text, nullptr, false) : Json(named->Value);
  return number.is_number() ? number_.Read(value, number, reading) : reading.Fail("unknown name '" + text + "'");
}

void TextForm::Write(const void* value, Json& node, const NodraSettings&) const { node = toText_(value); }

bool TextForm::Read(void* value, const Json& node, JsonReading& reading) const {
  if (!node.is_string()) return reading.Misfit(node, name_);
  return parse_(value, node.get_ref<const std::string&>()) || reading.Fail(fmt::format("no {}", name_));
}

}
