#pragma once
#include <map>
#include <string>

#include "platform/files/Files.h"

namespace Platform {

// Numbers that are stored by name, separately from the game's data.
class Preferences {
public:
  explicit Preferences(Files);

  int GetInt(const std::string& name) const;  // 0 if it was never set
  void SetInt(const std::string& name, int value) { numbers_[name] = value; }
  void Delete(const std::string& name) { numbers_.erase(name); }
  [[nodiscard]] FileResult<> Save() const;

private:
  Files disk_;
  std::map<std::string, int> numbers_;
};

}
