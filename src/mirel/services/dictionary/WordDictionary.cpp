/*
 * Parses a dictionary text into word lists grouped by length, and looks words up by that length.
 * Parse reads the header and then goes over the remaining lines twice, first to count them and
 * then to add them. The helpers cut pieces off the front of a view; a view passed by value leaves
 * the caller's text where it was.
 */
#include "mirel/services/dictionary/WordDictionary.h"

#include "platform/text/Letters.h"
#include "platform/text/Numbers.h"

namespace Mirel::Puzzle {

namespace {

// Returns the text up to the separator, and removes both from `text`.
std::string_view TakeUntil(char separator, std::string_view& text) {
  auto taken = text.substr(0, text.find(separator));
  // Without a separator the whole text is taken, and the minimum keeps the cut within it: 3 for
  // "abc", not 4. From "a;b" two characters go and "b" is left.
  text.remove_prefix(std::min(taken.size() + 1, text.size()));
  return taken;
}

// Skips empty lines. Returns an empty text at the end.
std::string_view TakeLine(std::string_view& text) {
  while (!text.empty()) {
    auto line = TakeUntil('\n', text);
    // Otherwise a Windows line end would become part of the last field, and a blank line would
    // count as a word.
    if (line.ends_with('\r')) line.remove_suffix(1);
    if (!line.empty()) return line;
  }
  return {};
}

// For "#;pt;12" the language is "pt", and what is left after the second separator, "12", is the
// version.
std::optional<WordDictionary> ParseHeader(std::string_view line) {
  if (!TakeUntil(';', line).starts_with('#')) return {};
  auto language = TakeUntil(';', line);
  auto version = ReadNumber<int>(line);
  if (!version) return {};
  return WordDictionary{.LanguageCode = std::string(language), .CurrentVersion = *version};
}

// Counts letters, not bytes: "café" in UTF-8 has 5 bytes but 4 letters. In ASCII the two are
// equal.
int SizeOf(std::string_view word) {
  bool isAscii = std::ranges::all_of(word, [](unsigned char byte) { return byte < 0x80; });
  return isAscii ? int(word.size()) : Letters(word).Count();
}

// Growing lists would need twice the memory.
void ReserveFor(std::string_view lines, WordDictionary& dictionary) {
  std::map<int, std::size_t> counts;
  for (auto line = TakeLine(lines); !line.empty(); line = TakeLine(lines)) {
    // Skips the shown form. The count has to use the same field as AddWord, or the room is
    // reserved in the wrong lists.
    TakeUntil(';', line);
    counts[SizeOf(TakeUntil(';', line))]++;
  }
  for (auto [size, count] : counts) dictionary.ValidWordsBySize[size].reserve(count);
}

}

std::expected<WordDictionary, std::string> WordDictionary::Parse(std::string_view text) {
  auto header = TakeLine(text);
  auto dictionary = ParseHeader(header);
  if (!dictionary) return std::unexpected(fmt::format("Malformed metadata. Data: \"{}\".", header));

  ReserveFor(text, *dictionary);
  for (auto line = TakeLine(text); !line.empty(); line = TakeLine(text)) {
    auto word = TakeUntil(';', line);
    auto normalized = TakeUntil(';', line);
    // A single such line rejects the whole text, so callers never get part of a dictionary.
    if (normalized.empty()) return std::unexpected(fmt::format("\"{}\" has no normalized form.", word));
    dictionary->AddWord({std::string(word), std::string(normalized)});
  }
  if (dictionary->ValidWordsBySize.empty()) return std::unexpected("There are no words.");
  return std::move(*dictionary);
}

// A malformed header gives an empty optional, which compares as less than any version. So a stored
// file with a damaged header never counts as newer than the shipped one.
std::optional<int> WordDictionary::VersionOf(std::string_view text) {
  auto header = ParseHeader(TakeLine(text));
  if (!header) return {};
  return header->CurrentVersion;
}

void WordDictionary::AddWord(WordDictionaryWord word) {
  // Measured before the move, which takes the text out of `word`.
  int size = SizeOf(word.NormalizedWord);
  ValidWordsBySize[size].push_back(std::move(word));
}

std::span<const WordDictionaryWord> WordDictionary::GetValidDictionaryWordsBySize(int wordSize) const {
  auto words = ValidWordsBySize.find(wordSize);
  if (words == ValidWordsBySize.end()) return {};
  // The span points into this dictionary, so it is valid only while the dictionary lives and no
  // word is added.
  return words->second;
}

std::vector<std::string> WordDictionary::GetValidWordsBySize(int wordSize) const {
  std::vector<std::string> words;
  for (const auto& word : GetValidDictionaryWordsBySize(wordSize)) words.push_back(word.NormalizedWord);
  if (words.empty()) throw std::logic_error(fmt::format("There are no words of {} letters.", wordSize));
  return words;
}

}
