#pragma once
#include <filesystem>

#include "server/Server.h"
#include "wire/Social.h"

namespace Server {

// Names have 2 to 16 letters, digits, "_", "." and "-", and no word of `blocked.txt`.
class Usernames {
public:
  explicit Usernames(const std::filesystem::path& languageFolder);

  Wire::ProfileUsernameUpdateResult Judge(std::string_view name) const;

private:
  struct RudeWord {
    std::string Text;
    bool Anywhere = false;  // if false, harmless words contain this one, so it counts only as a word of its own
  };

  bool IsRude(std::string_view name) const;

  std::vector<RudeWord> blocked_;
};

}
