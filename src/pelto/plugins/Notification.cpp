/*
 * Converts notification responses to and from their nested JSON text, and derives the device's
 * numeric id from the text Id.
 */
#include "pelto/plugins/Notification.h"

#include <nlohmann/json.hpp>

#include "pelto/json/NodraConverter.h"
#include "platform/text/Text.h"

namespace Pelto {

std::optional<NotificationResponse> NotificationResponse::FromDataText(std::string_view text) {
  auto outer = NodraConverter::Parse(text);
  // Indexing adds a null for a missing key, which then fails the string test. The object test must
  // come first.
  if (!outer || !outer->is_object() || !(*outer)["Response"].is_string()) return {};
  return FromText((*outer)["Response"].get<std::string>());
}

std::optional<NotificationResponse> NotificationResponse::FromText(std::string_view text) {
  auto inner = NodraConverter::Parse(text);
  if (!inner || !inner->is_object()) return {};
  auto name = inner->value("Identificador", Json(""));
  // A missing Record becomes null, which is accepted; a number, text or list is refused.
  auto record = inner->value("Record", Json());
  if (!name.is_string() || !(record.is_object() || record.is_null())) return {};
  return NotificationResponse{name.get<std::string>(), std::move(record)};
}

std::string NotificationResponse::ToDataText() const {
  Json inner = {{"Identificador", Identificador}, {"Record", Record}};
  // The inner object is dumped to text first, so "Response" holds a string, as FromDataText
  // requires.
  return Json{{"Response", inner.dump()}}.dump();
}

int Notification::AndroidId() const { return StableHash(Id); }

}
