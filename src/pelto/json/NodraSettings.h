#pragma once
#include <typeinfo>
#include <vector>

#include "pelto/json/ClassDescription.h"

namespace Pelto {

// How objects become JSON and back.
class NodraSettings {
public:
  static NodraSettings DefaultSettings() { return {}; }  // files and data of this device
  static NodraSettings DomainSettings();                 // the database
  static NodraSettings ModelSettings();                  // the server

  bool PersistTypes = false;  // each object ends with "_t", the name of its class
  bool MissingMembersAllowed = true;
  bool IndentJson = false;

  // An object that is held through an abstract class is restored by its "_t" as one of the classes registered here.
  void RegisterType(const ClassDescription&);
  // Nothing, and a failure, unless exactly one class of the "_t" has the abstract class as its base.
  const ClassDescription* FindClass(const Json&, const std::type_info& base, JsonReading&) const;
  const ClassDescription& ClassOf(const std::type_info&) const;

private:
  std::vector<const ClassDescription*> knownClasses_;
};

}
