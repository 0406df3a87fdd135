#include "server/games/wordchain/Links.h"

#include "platform/text/Letters.h"
#include "server/content/ContentFile.h"

namespace Server::WordChain {

constexpr int LongestWord = 10;

static std::string ReadWord(const ContentFile& file, const ContentFile::Line& line, std::string_view text) {
  Letters word(text);
  if (word.Count() < 2 || word.Count() > LongestWord || !std::ranges::all_of(word, IsLetter))
    file.Fail(line, fmt::format("\"{}\" is no word of 2 to {} letters", text, LongestWord));
  return std::string(text);
}

Links::Links(const std::filesystem::path& languageFolder) {
  ContentFile file(languageFolder / File);
  for (const auto& line : file.Lines) {
    if (line.Fields.size() != 2) file.Fail(line, "a line has a word and the words that follow it");
    auto first = ReadWord(file, line, line.Fields[0]);
    if (followers_.contains(first)) file.Fail(line, "the word has a line already");
    for (auto text : ContentFile::Split(line.Fields[1], ',')) {
      auto second = ReadWord(file, line, text);
      if (Has(first, second)) file.Fail(line, fmt::format("\"{}\" is there twice", second));
      followers_[first].push_back(second);
    }
  }

  for (const auto& [first, followers] : followers_)
    for (const auto& second : followers)
      if (followers_.contains(second) && Rivals(first, second).empty()) Openings.push_back({first, second});
}

std::span<const std::string> Links::After(const std::string& word) const {
  auto found = followers_.find(word);
  if (found == followers_.end()) return {};
  return found->second;
}

bool Links::Has(const std::string& first, const std::string& second) const {
  return std::ranges::count(After(first), second) > 0;
}

std::vector<std::string> Links::Rivals(const std::string& first, const std::string& second) const {
  auto initial = Letters(Letters(second).Codes.substr(0, 1)).ToString();
  std::vector<std::string> rivals;
  for (const auto& word : After(first))
    if (word.starts_with(initial) && word != second) rivals.push_back(word);
  return rivals;
}

}
