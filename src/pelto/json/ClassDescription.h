#pragma once
#include <span>
#include <string_view>
#include <typeinfo>

#include "pelto/json/JsonForm.h"

namespace Pelto {

struct ClassDescription;

struct MemberDescription {
  std::string_view Name;  // in JSON
  const JsonForm* Form;
  void* (*In)(void* object);
};

struct BaseDescription {
  const std::type_info* Type;
  const ClassDescription* Class;  // nothing for a base that has no description, and so nothing to store
  void* (*In)(void* object);
};

// What is known of a class while the program runs; DescriptionOf<T> makes it.
struct ClassDescription {
  std::string_view Name;  // its "_t"; nothing if it has none
  std::string_view StoreName;
  const std::type_info* Type;
  std::span<const MemberDescription> Members;
  std::span<const BaseDescription> Bases;
  void* (*Create)();  // nothing for an abstract class

  // The members of the class come first, then those of its bases.
  void Write(const void* object, Json&, const NodraSettings&) const;
  bool Read(void* object, const Json&, JsonReading&) const;

  bool Has(const std::type_info& base) const;
  void* As(const std::type_info& base, void* object) const;
  // The address of a member; nothing when there is none of that name.
  const void* Find(std::string_view member, const void* object) const;

private:
  void WriteMembers(const void* object, Json&, const NodraSettings&) const;
};

}
