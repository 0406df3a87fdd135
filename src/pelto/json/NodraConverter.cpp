#include "pelto/json/NodraConverter.h"

namespace Pelto {

namespace {

// The deepest nesting that is accepted. Each level needs stack when a value is copied, read or written.
constexpr int MostLevels = 100;

bool IsTooDeep(std::string_view text) {
  int level = 0;
  bool inString = false;
  for (std::size_t i = 0; i < text.size(); ++i) {
    char sign = text[i];
    if (sign == '"')
      inString = !inString;
    else if (inString)
      i += sign == '\\';  // the next character is escaped
    else if (sign == '[' || sign == '{')
      ++level;
    else if (sign == ']' || sign == '}')
      --level;
    if (level > MostLevels) return true;
  }
  return false;
}

}

std::string NodraConverter::ToJsonString(const Json& node) const {
  return node.dump(Settings.IndentJson ? 2 : -1, ' ', false, Json::error_handler_t::replace);
}

std::expected<Json, JsonError> NodraConverter::Parse(std::string_view text) {
  if (IsTooDeep(text)) return std::unexpected(JsonError{{}, fmt::format("more than {} levels", MostLevels)});
  try {
    return Json::parse(text);
  } catch (const Json::parse_error& error) {
    // The library's own message isn't used, because it quotes the text, which may contain a password.
    return std::unexpected(JsonError{{}, fmt::format("no JSON from byte {} on", error.byte)});
  } catch (const Json::out_of_range&) { return std::unexpected(JsonError{{}, "a number is too large"}); }
}

Json NodraConverter::Build(const void* object, const JsonForm& form) const {
  Json node;
  form.Write(object, node, Settings);
  return node;
}

std::expected<void, JsonError> NodraConverter::Read(void* object, const Json& node, const JsonForm& form) const {
  JsonReading reading(Settings);
  if (form.Read(object, node, reading)) return {};
  return std::unexpected(std::move(reading.Error));
}

std::expected<void, JsonError> NodraConverter::Read(void* object, std::string_view text, const JsonForm& form) const {
  auto node = Parse(text);
  if (!node) return std::unexpected(std::move(node.error()));
  return Read(object, *node, form);
}

}
