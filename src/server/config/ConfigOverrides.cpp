/*
 * Checks overrides when they are set and applies them to records later. Both steps work on JSON:
 * the dotted path becomes a JSON pointer, and the record is written, changed and read back. `Set`
 * keeps only values that a default record accepts, which is why `Apply` expects its own reading to
 * succeed.
 */
#include "server/config/ConfigOverrides.h"

#include "server/api/Registry.h"
#include "wire/Content.h"
#include "wire/config/Config.h"

namespace Server {

namespace {

template <class Record>
std::expected<Record, JsonError> Read(const Json& json) {
  return NodraConverter(NodraSettings::ModelSettings()).ToObject<Record>(json);
}

template <class Record>
bool AddTo(ConfigOverrides::Values& values, std::string_view path, std::string_view value) {
  // Both characters have a special meaning in a JSON pointer.
  if (path.find_first_of("/~") != std::string_view::npos) return false;
  auto steps = fmt::format("/{}", path);
  std::ranges::replace(steps, '.', '/');
  Json::json_pointer pointer(steps);

  auto sample = ToWire(Record());
  // Without this check, the assignment below could create a field that the record doesn't have.
  if (!sample.contains(pointer)) return false;
  // What isn't valid JSON counts as a text: 5 becomes a number, while hello stays a text.
  sample[pointer] = NodraConverter::Parse(value).value_or(Json(value));
  if (!Read<Record>(sample)) return false;

  values.emplace_back(pointer, sample[pointer]);
  return true;
}

template <class Record>
void Apply(const ConfigOverrides::Values& values, Record& record) {
  if (values.empty()) return;
  auto changed = ToWire(record);
  // If a path was set twice, the later value wins.
  for (const auto& [pointer, value] : values) changed[pointer] = value;
  record = Read<Record>(changed).value();
}

}

bool ConfigOverrides::Set(std::string_view path, std::string_view value) {
  constexpr std::string_view playTest = "PlayTest.";
  if (path.starts_with(playTest))
    return AddTo<Wire::PlayTestOfferModel>(playTest_, path.substr(playTest.size()), value);
  return AddTo<Wire::ConfigModel>(config_, path, value);
}

void ConfigOverrides::ApplyTo(Wire::ConfigModel& config) const { Apply(config_, config); }

void ConfigOverrides::ApplyTo(Wire::PlayTestOfferModel& offer) const { Apply(playTest_, offer); }

}
