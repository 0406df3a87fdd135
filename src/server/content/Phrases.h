#pragma once
#include <filesystem>
#include <map>
#include <string>

#include "server/Server.h"

namespace Server {

struct Call;

// What the server says itself, in one language.
class Phrases {
public:
  static constexpr std::string_view File = "phrases.txt";

  explicit Phrases(const std::filesystem::path& languageFolder);

  static const Phrases& Of(const Call&);

  // With the detail in the place of "{0}". A name that the file lacks is returned as it is.
  std::string Say(const std::string& name, std::string_view detail = {}) const;

private:
  std::map<std::string, std::string> texts_;
};

}
