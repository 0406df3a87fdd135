/*
 * Keeps the numbers in memory and in one JSON file. The constructor reads the file, and later
 * changes reach the disk when Save rewrites it as a whole.
 */
#include "platform/device/Preferences.h"

#include <nlohmann/json.hpp>

#include "platform/log/Log.h"

namespace Platform {

namespace {

constexpr const char* FileName = "preferences.json";

}

Preferences::Preferences(Files files) : disk_(std::move(files)) {
  auto text = disk_.ReadText(FileName);
  if (!text) return;
  try {
    // A text that isn't a JSON object of numbers throws before the assignment, so numbers_ stays
    // empty.
    numbers_ = nlohmann::json::parse(*text).get<decltype(numbers_)>();
  } catch (const nlohmann::json::exception& error) {
    Log::Error("The preferences can't be read and start anew: {}", error.what());
  }
}

int Preferences::GetInt(const std::string& name) const {
  auto number = numbers_.find(name);
  return number == numbers_.end() ? 0 : number->second;
}

FileResult<> Preferences::Save() const { return disk_.WriteText(FileName, nlohmann::json(numbers_).dump(2)); }

}
