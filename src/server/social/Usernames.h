#pragma once
#include <filesystem>

#include "server/Server.h"
#include "wire/Social.h"

namespace Server {

// Which names a player may take: 2 to 16 letters, digits, "_", "." and "-", without a word of `blocked.txt`.
class Usernames {
public:
  explicit Usernames(const std::filesystem::path& languageFolder);

  Wire::ProfileUsernameUpdateResult Judge(std::string_view name) const;

private:
  struct RudeWord {
    std::string Text;
    bool Anywhere = false;  // false for one that harmless words contain: it counts only where it stands alone
  };

  bool IsRude(std::string_view name) const;

  std::vector<RudeWord> blocked_;
};

}
