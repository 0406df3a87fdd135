#include "server/content/Content.h"

namespace Server {

static bool IsLanguageCode(std::string_view code) {
  return code.size() == 2 && std::ranges::all_of(code, [](char letter) { return letter >= 'a' && letter <= 'z'; });
}

std::string Content::LanguageWith(std::string_view path, std::string_view language) const {
  bool has = IsLanguageCode(language) && Folder.Exists(fmt::format("{}/{}", language, path));
  return has ? std::string(language) : "en";
}

}
