#pragma once
#include <map>
#include <memory>

#include "pelto/json/NodraConverter.h"

namespace Pelto {

// A section of the settings. `SectionName` is its name in the file. The member "_t" there says which class to create.
class ISettings {
public:
  virtual ~ISettings() = 0;
};

// The settings of this build, read from "appsettings.json". None are compiled in.
class AppSettings {
public:
  explicit AppSettings(std::string_view json);  // throws if the text isn't a JSON object
  void Replace(std::string_view json);          // replaces the sections that the text contains

  // Always returns the same object for a section. Throws if the section is missing or wrong.
  template <std::derived_from<ISettings> Section>
  std::shared_ptr<const Section> Get() {
    auto section = std::dynamic_pointer_cast<const Section>(Find(Section::SectionName));
    return section ? section : throw Missing(Section::SectionName, "it is of another class");
  }

private:
  std::shared_ptr<ISettings> Find(std::string_view name);
  static std::runtime_error Missing(std::string_view name, std::string_view why);

  Json document_;
  std::map<std::string, std::shared_ptr<ISettings>, std::less<>> cache_;
};

}
