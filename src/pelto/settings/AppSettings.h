#pragma once
#include <map>
#include <memory>
#include <typeindex>

#include "pelto/json/NodraConverter.h"

namespace Pelto {

// A part of the settings that are made with each build. It states its name in the file, and is read by its "_t".
class ISettings {
public:
  virtual ~ISettings() = 0;
};

// The settings of this build, from "appsettings.json". There are no others: no server's address is part of the program.
class AppSettings {
public:
  explicit AppSettings(std::string_view json);  // an error if that isn't one object
  void Replace(std::string_view json);          // the sections that are in here, too

  // Each section is one object, however often it is asked for. One that is missing or wrong is an error.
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
