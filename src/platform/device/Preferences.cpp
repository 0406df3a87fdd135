#include "platform/device/Preferences.h"

#include <nlohmann/json.hpp>

#include "platform/log/Log.h"

namespace Platform {

namespace {

constexpr const char* FileName = "preferences.json";

}

Preferences::Preferences(Files files) : Disk(std::move(files)) {
  auto text = Disk.ReadText(FileName);
  if (!text) return;
  try {
    Numbers = nlohmann::json::parse(*text).get<decltype(Numbers)>();
  } catch (const nlohmann::json::exception& error) {
    Log::Error("The preferences can't be read and start anew: {}", error.what());
  }
}

int Preferences::GetInt(const std::string& name) const {
  auto number = Numbers.find(name);
  return number == Numbers.end() ? 0 : number->second;
}

FileResult<> Preferences::Save() const { return Disk.WriteText(FileName, nlohmann::json(Numbers).dump(2)); }

}
