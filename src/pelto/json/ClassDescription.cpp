/*
 * Walks the tables of members and bases of a class to write, read and search its objects through
 * untyped addresses. An address must belong to an object of exactly the described class, because
 * the tables work out the places of its parts from it. Bases are handled by recursion with their
 * own descriptions.
 */
#include "pelto/json/ClassDescription.h"

#include "pelto/json/NodraSettings.h"

namespace Pelto {

void ClassDescription::Write(const void* object, Json& node, const NodraSettings& settings) const {
  node = Json::object();
  WriteMembers(object, node, settings);
  // Added here and not in WriteMembers, so that the bases don't put their own names into the same
  // node.
  if (settings.PersistTypes && !Name.empty()) node["_t"] = Name;
}

void ClassDescription::WriteMembers(const void* object, Json& node, const NodraSettings& settings) const {
  auto* mutableObject = const_cast<void*>(object);
  for (const auto& member : Members) member.Form->Write(member.In(mutableObject), node[member.Name], settings);
  for (const auto& base : Bases)
    if (base.Class) base.Class->WriteMembers(base.In(mutableObject), node, settings);
}

bool ClassDescription::Read(void* object, const Json& node, JsonReading& reading) const {
  if (!node.is_object()) return reading.Misfit(node, "Object");

  for (const auto& member : Members) {
    auto found = node.find(member.Name);
    // Null counts as missing unless the form takes it. If missing members aren't allowed, the null
    // still goes to the form's Read.
    bool missing = found == node.end() || (found->is_null() && !member.Form->TakesNull());
    // A missing member keeps the value from the constructor.
    if (missing && reading.Settings.MissingMembersAllowed) continue;
    if (found == node.end()) return reading.Fail("missing") || reading.In(member.Name);
    if (!member.Form->Read(member.In(object), *found, reading)) return reading.In(member.Name);
  }
  // The bases read from the same node, because WriteMembers puts their members beside those of the
  // class.
  return std::ranges::all_of(Bases, [&](const BaseDescription& base) {
    return !base.Class || base.Class->Read(base.In(object), node, reading);
  });
}

bool ClassDescription::Has(const std::type_info& base) const {
  return *Type == base || std::ranges::any_of(Bases, [&](const BaseDescription& own) {
    return *own.Type == base || (own.Class && own.Class->Has(base));
  });
}

// The address can change on the way: with several bases, the part of a base may begin further
// inside the object.
void* ClassDescription::As(const std::type_info& base, void* object) const {
  if (*Type == base) return object;
  for (const auto& own : Bases) {
    if (*own.Type == base) return own.In(object);
    if (!own.Class) continue;
    if (auto* found = own.Class->As(base, own.In(object))) return found;
  }
  return nullptr;
}

const void* ClassDescription::Find(std::string_view name, const void* object) const {
  auto* mutableObject = const_cast<void*>(object);
  for (const auto& member : Members)
    if (member.Name == name) return member.In(mutableObject);
  for (const auto& base : Bases) {
    if (!base.Class) continue;
    if (const auto* found = base.Class->Find(name, base.In(mutableObject))) return found;
  }
  return nullptr;
}

}
