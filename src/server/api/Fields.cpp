/*
 * Fills a record from the fields of a JSON request, guided by the description of the record's
 * members. Each value is first read as sent; only if that fails, and the value is a text, is the
 * text parsed and read once more. The first field that is missing or can't be read ends the work
 * with a refusal that names it.
 */
#include "server/api/Fields.h"

#include "pelto/json/NodraConverter.h"

namespace Server {

namespace {

std::string FieldName(std::string_view member) {
  std::string name(member);
  name.front() = char(std::tolower(name.front()));
  return name;
}

// Returns the value that a text stands for: 12 for "12", and true for "True".
std::optional<Json> ValueInText(const Json& text) {
  auto value = text.get<std::string>();
  if (value == "True" || value == "False") value.front() = char(std::tolower(value.front()));
  auto meant = NodraConverter::Parse(value);
  // Only a single value may stand in a text, so "[1]" isn't taken for a list.
  if (!meant || !meant->is_primitive()) return {};
  return std::optional<Json>(std::in_place, std::move(*meant));
}

bool Read(const MemberDescription& member, void* record, const Json& value, JsonReading& reading) {
  // The value as sent goes first, so that "12" stays a text for a member that holds texts.
  if (member.Form->Read(member.In(record), value, reading)) return true;
  if (!value.is_string()) return false;
  auto meant = ValueInText(value);
  return meant && member.Form->Read(member.In(record), *meant, reading);
}

}

Reply<> ReadFields(const Json& request, void* record, const ClassDescription& description) {
  static const NodraSettings settings;
  for (const auto& member : description.Members) {
    auto name = FieldName(member.Name);
    auto field = request.find(name);
    // The member then keeps the value that the record already holds.
    if (field == request.end() && member.Form->TakesNull()) continue;
    if (field == request.end()) return Refuse(name + " is missing", ApiResponseStatus::InputError);

    JsonReading reading(settings);
    if (Read(member, record, *field, reading)) continue;
    reading.In(name);
    return Refuse(reading.Error.Path + " can't be read", ApiResponseStatus::InputError);  // the value may be a secret
  }
  return {};
}

}
