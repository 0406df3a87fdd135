#include "server/content/Dictionary.h"

#include "platform/files/AtomicFile.h"
#include "platform/text/Utf.h"
#include "server/content/ContentFile.h"

namespace Server {

Dictionary::Dictionary(const std::filesystem::path& languageFolder) {
  auto assets = languageFolder.parent_path().parent_path();
  auto path = assets / fmt::format("pelto/word-dictionaries/dictionary_{}.csv", languageFolder.filename().string());
  auto text = ReadWholeFile(path);
  if (!text) throw ContentError(fmt::format("{}: {}", path.string(), text.error().message()));

  for (auto characters : std::views::split(std::string_view(*text), '\n')) {
    std::string_view line(characters.begin(), characters.end());
    auto separator = line.find(';');
    if (line.starts_with('#') || separator == std::string_view::npos) continue;
    typed_.emplace(line.substr(0, separator), line.substr(separator + 1));
  }
}

std::optional<Letters> Dictionary::Typed(const std::string& shown) const {
  auto found = typed_.find(shown);
  if (found == typed_.end()) return {};
  return Letters(found->second);
}

std::vector<Letters> Dictionary::TypedWords(int length) const {
  std::set<Letters> words;
  for (const auto& [shown, typed] : typed_)
    if (Utf16Length(typed) == length) words.emplace(typed);
  return {words.begin(), words.end()};
}

}
