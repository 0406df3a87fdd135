#include "server/config/ConfigOverrides.h"

#include "server/api/Registry.h"
#include "wire/config/Config.h"

namespace Server {

namespace {

std::expected<Wire::ConfigModel, JsonError> ReadConfig(const Json& config) {
  return NodraConverter(NodraSettings::ModelSettings()).ToObject<Wire::ConfigModel>(config);
}

}

bool ConfigOverrides::Set(std::string_view path, std::string_view value) {
  if (path.find_first_of("/~") != std::string_view::npos) return false;
  auto steps = fmt::format("/{}", path);
  std::ranges::replace(steps, '.', '/');
  Json::json_pointer pointer(steps);

  auto sample = ToWire(Wire::ConfigModel());
  if (!sample.contains(pointer)) return false;
  sample[pointer] = NodraConverter::Parse(value).value_or(Json(value));
  if (!ReadConfig(sample)) return false;

  values_.emplace_back(pointer, sample[pointer]);
  return true;
}

void ConfigOverrides::ApplyTo(Wire::ConfigModel& config) const {
  if (values_.empty()) return;
  auto changed = ToWire(config);
  for (const auto& [pointer, value] : values_) changed[pointer] = value;
  config = ReadConfig(changed).value();
}

}
