#pragma once
#include <filesystem>
#include <map>
#include <string>

#include "server/Server.h"

namespace Server {

struct Call;

class Phrases {
public:
  static constexpr std::string_view File = "phrases.txt";

  explicit Phrases(const std::filesystem::path& languageFolder);

  static const Phrases& Of(const Call&);

  // Puts `detail` in the place of "{0}". Returns the name if the file has no such text.
  std::string Say(const std::string& name, std::string_view detail = {}) const;

private:
  std::map<std::string, std::string> texts_;
};

}
