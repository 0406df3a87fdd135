#pragma once
#include <span>
#include <string_view>
#include <typeinfo>

#include "pelto/json/JsonForm.h"

namespace Pelto {

struct ClassDescription;

struct MemberDescription {
  std::string_view Name;  // the member's name in JSON
  const JsonForm* Form;
  void* (*In)(void* object);
};

struct BaseDescription {
  const std::type_info* Type;
  const ClassDescription* Class;  // null for a base without a description, which has nothing to store
  void* (*In)(void* object);
};

// Describes a class at run time. DescriptionOf<T> makes the description.
struct ClassDescription {
  std::string_view Name;  // the value of its "_t"; empty if it has none
  std::string_view StoreName;
  const std::type_info* Type;
  std::span<const MemberDescription> Members;
  std::span<const BaseDescription> Bases;
  void* (*Create)();  // null for an abstract class

  // Writes the members of the class first, then those of its bases.
  void Write(const void* object, Json&, const NodraSettings&) const;
  bool Read(void* object, const Json&, JsonReading&) const;

  bool Has(const std::type_info& base) const;
  void* As(const std::type_info& base, void* object) const;
  // Returns the address of a member, or null if there is no member of that name.
  const void* Find(std::string_view member, const void* object) const;

private:
  void WriteMembers(const void* object, Json&, const NodraSettings&) const;
};

}
