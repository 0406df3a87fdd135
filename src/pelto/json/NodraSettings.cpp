/*
 * Prepares settings for JSON and finds the descriptions of objects held through an abstract class.
 * Reading looks for a class by its "_t" and the wanted base, writing by its run-time type. Both
 * search only the registered classes, so registration must come first. Bad data is reported
 * through the reading, while writing an unregistered class throws.
 */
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
  // Classes that can't be created are passed over. A class registered twice must stay one entry,
  // or FindClass would call it ambiguous.
  if (type.Create && !std::ranges::count(knownClasses_, &type)) knownClasses_.push_back(&type);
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
  // The base counts too, so two classes may share a "_t" as long as only one of them has the
  // wanted base.
  auto fits = [&](const ClassDescription* type) { return type->Name == name && type->Has(base); };

  auto first = std::ranges::find_if(knownClasses_, fits);
  bool unique =
      first != knownClasses_.end() && std::find_if(first + 1, knownClasses_.end(), fits) == knownClasses_.end();
  if (unique) return *first;

  auto problem = first == knownClasses_.end() ? "Unknown" : "Ambiguous";
  reading.Fail(
      fmt::format("{} type '{}' implementing interface {}", problem, name, boost::core::demangle(base.name())));
  return nullptr;
}

const ClassDescription& NodraSettings::ClassOf(const std::type_info& type) const {
  // Needs the exact class; a registered base of it isn't enough, because its description would
  // leave out members.
  auto found = std::ranges::find(knownClasses_, type, [](auto* known) -> auto& { return *known->Type; });
  if (found != knownClasses_.end()) return **found;
  throw std::logic_error(fmt::format("{} is stored, but not registered", boost::core::demangle(type.name())));
}

}
