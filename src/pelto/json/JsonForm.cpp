/*
 * Does the work on JSON nodes for the templated forms and builds the error of a failed read. The
 * place that finds the problem sets its text, and the callers on the way out put their parts in
 * front of the path. Fail, Misfit and In return false, so a caller can report and return in one
 * statement.
 */
#include "pelto/json/JsonForm.h"

#include "pelto/json/NodraSettings.h"

namespace Pelto {

std::string_view KindOf(const Json& node) {
  switch (node.type()) {
    case Json::value_t::null: return "Null";
    case Json::value_t::object: return "Object";
    case Json::value_t::array: return "Array";
    case Json::value_t::string: return "String";
    case Json::value_t::boolean: return "Boolean";
    case Json::value_t::number_float: return "Float";
    // Signed and unsigned integers are separate kinds in the library and both end here.
    default: return "Integer";
  }
}

bool JsonReading::Fail(std::string problem) {
  Error = {{}, std::move(problem)};
  return false;
}

bool JsonReading::Misfit(const Json& found, std::string_view wanted) {
  return Fail(fmt::format("{} where {} belongs", KindOf(found), wanted));
}

bool JsonReading::In(std::string_view member) {
  // The path grows from the inside out: "Value" becomes "[3].Value" and then "Cells[3].Value". No
  // dot goes before a bracket.
  bool joined = Error.Path.empty() || Error.Path.front() == '[';
  Error.Path = fmt::format("{}{}{}", member, joined ? "" : ".", Error.Path);
  return false;
}

bool JsonReading::In(std::size_t index) { return In(fmt::format("[{}]", index)); }

void JsonForm::WriteNull(Json& node) { node = nullptr; }
void JsonForm::WriteList(Json& node) { node = Json::array(); }
void JsonForm::WriteObject(Json& node) { node = Json::object(); }

// The reference holds only until the next append, which may move the items.
Json& JsonForm::Append(Json& list) { return list.emplace_back(); }

Json& JsonForm::Append(Json& object, const JsonForm& keyForm, const void* key) {
  Json text;
  keyForm.Write(key, text, NodraSettings());
  // Adds at the end without looking for an equal name, as the keys of a map are already distinct.
  // A key written as the number 5 becomes "5".
  auto& members = object.get_ref<Json::object_t&>();
  return members.emplace_back(text.is_string() ? text.get<std::string>() : text.dump(), nullptr).second;
}

bool JsonForm::IsNull(const Json& node) { return node.is_null(); }
bool JsonForm::ExpectList(const Json& node, JsonReading& reading) {
  return node.is_array() || reading.Misfit(node, "Array");
}
bool JsonForm::ExpectObject(const Json& node, JsonReading& reading) {
  return node.is_object() || reading.Misfit(node, "Object");
}

std::size_t JsonForm::Count(const Json& node) { return node.size(); }
const Json& JsonForm::At(const Json& list, std::size_t index) { return list[index]; }

JsonForm::JsonMember JsonForm::MemberAt(const Json& object, std::size_t index) {
  const auto& [name, value] = object.get_ref<const Json::object_t&>().begin()[std::ptrdiff_t(index)];
  return {name, value};
}

// JSON has only texts as keys. If the key's type is a number, the text is read as a number.
bool JsonForm::ReadKey(const JsonForm& form, void* key, std::string_view text, JsonReading& reading) {
  // A form that refuses the string "12" gets the number 12 next. An error left by the first try
  // doesn't matter if the second succeeds, and a text that is no number keeps it.
  if (form.Read(key, Json(text), reading)) return true;
  auto number = Json::parse(text, nullptr, false);
  return number.is_number() && form.Read(key, number, reading);
}

}
