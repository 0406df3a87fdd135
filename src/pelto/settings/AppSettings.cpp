/*
 * Reads settings from a JSON object and turns its sections into typed objects on demand. Find
 * converts a section at the first request and keeps it in cache_ for later ones.
 */
#include "pelto/settings/AppSettings.h"

#include "pelto/settings/Sections.h"
#include "platform/log/Log.h"

namespace Pelto {

namespace {

// A new section class must be registered here before it can be read.
NodraConverter SectionReader() {
  NodraConverter converter;
  converter.RegisterType<PeltoSettings>();
  converter.RegisterType<BuildInfoSettings>();
  converter.RegisterType<GoogleSignInOAuthConfig>();
  return converter;
}

Json ReadSections(std::string_view json) {
  auto sections = NodraConverter::Parse(json);
  if (sections && sections->is_object()) return std::move(*sections);
  throw std::runtime_error("The settings can't be read: " + (sections ? "no object" : sections.error().ToString()));
}

}

ISettings::~ISettings() = default;

AppSettings::AppSettings(std::string_view json) : document_(ReadSections(json)) {}

// Swaps whole sections and doesn't merge their members. Sections that Find has already read keep
// their cached object.
void AppSettings::Replace(std::string_view json) { document_.update(ReadSections(json)); }

std::shared_ptr<ISettings> AppSettings::Find(std::string_view name) {
  // Creates an empty entry if there is none. After a failure it stays null, so the next call tries
  // again.
  auto& section = cache_[std::string(name)];
  if (section) return section;

  auto found = document_.find(name);
  if (found == document_.end()) throw Missing(name, "it isn't there");
  auto read = SectionReader().ToObject<std::shared_ptr<ISettings>>(*found);
  if (!read || !*read) throw Missing(name, read ? "it is null" : read.error().ToString());
  return section = *read;
}

// Logs the reason, but leaves the throwing to the caller.
std::runtime_error AppSettings::Missing(std::string_view name, std::string_view why) {
  Log::Error("The settings lack {}: {}", name, why);
  return std::runtime_error(fmt::format("Erro ao buscar [{}]. Execute Tavrin > Pelto > Force Settings Update", name));
}

}
