#include "pelto/json/NodraSettings.h"

#include <boost/core/demangle.hpp>

namespace Pelto {

NodraSettings NodraSettings::DomainSettings() {
  NodraSettings settings;
  settings.PersistTypes = true;
  return settings;
}

NodraSettings NodraSettings::ModelSettings() {
  NodraSettings settings;
  settings.MissingMembersAllowed = false;
  return settings;
}

void NodraSettings::RegisterType(const ClassDescription& type) {
  if (type.Create && !std::ranges::count(KnownClasses, &type)) KnownClasses.push_back(&type);
}

const ClassDescription* NodraSettings::FindClass(const Json& node, const std::type_info& base,
                                                 JsonReading& reading) const {
  if (!node.is_object()) {
    reading.Fail(fmt::format("esse converter deveria tratar apenas casos de OBJETOS que possuem _t. JTokenType = {}",
                             KindOf(node)));
    return nullptr;
  }
  auto tag = node.find("_t");
  auto name = tag != node.end() && tag->is_string() ? std::string_view(tag->get_ref<const std::string&>()) : "";
  auto fits = [&](const ClassDescription* type) { return type->Name == name && type->Has(base); };

  auto first = std::ranges::find_if(KnownClasses, fits);
  bool unique = first != KnownClasses.end() && std::find_if(first + 1, KnownClasses.end(), fits) == KnownClasses.end();
  if (unique) return *first;

  auto problem = first == KnownClasses.end() ? "Unknown" : "Ambiguous";
  reading.Fail(
      fmt::format("{} type '{}' implementing interface {}", problem, name, boost::core::demangle(base.name())));
  return nullptr;
}

const ClassDescription& NodraSettings::ClassOf(const std::type_info& type) const {
  auto found = std::ranges::find(KnownClasses, type, [](auto* known) -> auto& { return *known->Type; });
  if (found != KnownClasses.end()) return **found;
  throw std::logic_error(fmt::format("{} is stored, but not registered", boost::core::demangle(type.name())));
}

}
