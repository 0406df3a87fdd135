/*
 * Finds icons as svg files in one folder and keeps each loaded sprite under its name.
 */
#include "platform/ui/Icons.h"

#include <map>
#include <string>

namespace Platform {

namespace {

std::filesystem::path Folder;
std::map<std::string, Sprite::Ref, std::less<>> Loaded;

std::filesystem::path FileOf(std::string_view name) { return Folder / (std::string(name) + ".svg"); }

}

void Icons::LookIn(const std::filesystem::path& folder) {
  if (Folder == folder) return;
  Folder = folder;
  // Otherwise sprites from the old folder would still be returned for the same names.
  Loaded.clear();
}

Sprite::Ref Icons::Get(std::string_view name) {
  auto known = Loaded.find(name);
  // The result is kept whatever it is, so Load runs once for each name.
  if (known == Loaded.end()) known = Loaded.emplace(name, Sprite::Load(FileOf(name))).first;
  return known->second;
}

bool Icons::Has(std::string_view name) { return Loaded.contains(name) || std::filesystem::exists(FileOf(name)); }

}
