#pragma once
#include <typeinfo>
#include <vector>

#include "pelto/json/ClassDescription.h"

namespace Pelto {

class NodraSettings {
public:
  static NodraSettings DefaultSettings() { return {}; }  // for files on this device
  static NodraSettings DomainSettings();                 // for the database
  static NodraSettings ModelSettings();                  // for the server

  bool PersistTypes = false;  // each object ends with "_t", the name of its class
  bool MissingMembersAllowed = true;
  bool IndentJson = false;

  // For objects that are held through an abstract class. Their "_t" says which registered class to create.
  void RegisterType(const ClassDescription&);
  // Finds the class with the JSON's "_t" that is derived from `base`. Reading fails if there isn't exactly one.
  const ClassDescription* FindClass(const Json&, const std::type_info& base, JsonReading&) const;
  const ClassDescription& ClassOf(const std::type_info&) const;

private:
  std::vector<const ClassDescription*> knownClasses_;
};

}
