#include "server/games/search/Themes.h"

#include "platform/text/Culture.h"
#include "server/content/ContentFile.h"

namespace Server::Search {

namespace {

constexpr int FewestWords = 20;
constexpr int Shortest = 4;
constexpr int Longest = 11;

Theme ReadTheme(const ContentFile& file, const ContentFile::Line& line, const Culture& culture) {
  if (line.Fields.size() != 2) file.Fail(line, "a theme is a title, a bar and its words");

  Theme theme{.Title = line.Fields[0]};
  for (auto text : ContentFile::Split(line.Fields[1], ',')) {
    auto word = Letters(text).Upper(culture);
    if (word.Count() < Shortest || word.Count() > Longest || !std::ranges::all_of(word, IsLetter))
      file.Fail(line, fmt::format("\"{}\" is no word of {} to {} letters", text, Shortest, Longest));
    if (std::ranges::count(theme.Words, word)) file.Fail(line, fmt::format("\"{}\" is there twice", text));
    theme.Words.push_back(std::move(word));
  }
  if (std::ssize(theme.Words) < FewestWords) file.Fail(line, fmt::format("a theme needs {} words", FewestWords));
  return theme;
}

}

Themes::Themes(const std::filesystem::path& languageFolder) {
  const auto& culture = Culture::Of(languageFolder.filename().string(), "");
  ContentFile blocked(languageFolder / "blocked.txt");
  for (const auto& line : blocked.Lines) Blocked.push_back(Letters(line.Fields.front()).Upper(culture));

  ContentFile file(languageFolder / File);
  for (const auto& line : file.Lines) {
    const auto& words = All.emplace_back(ReadTheme(file, line, culture)).Words;
    auto rude = std::ranges::find_first_of(words, Blocked);
    if (rude != words.end()) file.Fail(line, fmt::format("{} is on the block list", rude->ToString()));
  }
}

}
