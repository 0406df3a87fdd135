/*
 * Keeps the word list of a language as one text, with a view of each line that holds a word.
 * `Typed` searches the sorted views by halves, while `TypedWords` goes through all of them.
 */
#include "server/content/Dictionary.h"

#include "platform/files/AtomicFile.h"
#include "platform/text/Utf.h"
#include "server/content/ContentFile.h"

namespace Server {

// For "café;cafe" this gives "café", and `TypedIn` gives "cafe".
static std::string_view ShownIn(std::string_view line) { return line.substr(0, line.find(';')); }
static std::string_view TypedIn(std::string_view line) { return line.substr(line.find(';') + 1); }

Dictionary::Dictionary(const std::filesystem::path& languageFolder) {
  // Goes up two folders: "a/b/en" leads to "a/pelto/word-dictionaries/dictionary_en.csv".
  auto assets = languageFolder.parent_path().parent_path();
  auto path = assets / fmt::format("pelto/word-dictionaries/dictionary_{}.csv", languageFolder.filename().string());
  auto text = ReadWholeFile(path);
  if (!text) throw ContentError(fmt::format("{}: {}", path.string(), text.error().message()));

  // The views in `lines_` point into `text_`, so the text must be in its final place before the
  // lines are cut, and must not change afterwards.
  text_ = std::move(*text);
  lines_.reserve(std::ranges::count(text_, '\n') + 1);
  for (auto characters : std::views::split(std::string_view(text_), '\n')) {
    std::string_view line(characters.begin(), characters.end());
    if (!line.starts_with('#') && line.contains(';')) lines_.push_back(line);
  }
  // A file that is already in order skips the sort. Among lines with the same shown word the first
  // in the file stays first, and `Typed` returns that one.
  if (!std::ranges::is_sorted(lines_, {}, ShownIn)) std::ranges::stable_sort(lines_, {}, ShownIn);
}

std::optional<Letters> Dictionary::Typed(const std::string& shown) const {
  auto found = std::ranges::lower_bound(lines_, std::string_view(shown), {}, ShownIn);
  if (found == lines_.end() || ShownIn(*found) != shown) return {};
  return Letters(TypedIn(*found));
}

std::vector<Letters> Dictionary::TypedWords(int length) const {
  std::set<Letters> words;
  for (auto line : lines_)
    if (Utf16Length(TypedIn(line)) == length) words.emplace(TypedIn(line));
  return {words.begin(), words.end()};
}

}
