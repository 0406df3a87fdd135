/*
 * Reads a language's themes and its rude words from content files and puts all words in capitals.
 * The rude words are loaded first, because each theme is checked against them as soon as it is
 * read. Lines are handled in file order, so plural endings apply only to the themes below them.
 */
#include "server/games/search/Themes.h"

#include "platform/text/Culture.h"
#include "server/content/ContentFile.h"
#include "server/content/Language.h"

namespace Server::Search {

namespace {

constexpr int FewestWords = 20;
constexpr int Shortest = 4;
constexpr int Longest = 11;

Theme ReadTheme(const ContentFile& file, const ContentFile::Line& line, const Spelling& spelling,
                const std::vector<Letters>& pluralEndings) {
  if (line.Fields.size() < 2 || line.Fields.size() > 3)
    file.Fail(line, "a theme is a title, its words, and perhaps short words that are never hidden");

  Theme theme{.Title = line.Fields[0]};
  for (auto text : ContentFile::Split(line.Fields[1], ',')) {
    auto word = spelling.Typed(text);
    // The length is that of the typed form, and both limits are included: 4 and 11 letters pass, 3
    // and 12 don't.
    if (word.Count() < Shortest || word.Count() > Longest || !spelling.CanType(word))
      file.Fail(line, fmt::format("\"{}\" is no word of {} to {} letters", text, Shortest, Longest));

    word = word.Upper(spelling.Culture);
    // emplace leaves an existing entry alone and reports it, so two texts with the same typed form
    // count as a repeated word.
    bool isNew = theme.ShownAs.emplace(word, spelling.OnTiles(text).Upper(spelling.Culture)).second;
    if (!isNew) file.Fail(line, fmt::format("\"{}\" is there twice", text));
    // Each ending is appended without asking whether the result is a real plural: with the endings
    // S and ES, BIRD gives BIRDS and BIRDES. This must come before the word is moved away.
    for (const auto& ending : pluralEndings) theme.NeverHidden.emplace_back(word.Codes + ending.Codes);
    theme.Words.push_back(std::move(word));
  }
  for (const auto& others : line.Fields | std::views::drop(2))
    for (auto text : ContentFile::Split(others, ','))
      theme.NeverHidden.push_back(spelling.Typed(text).Upper(spelling.Culture));
  if (std::ssize(theme.Words) < FewestWords) file.Fail(line, fmt::format("a theme needs {} words", FewestWords));
  return theme;
}

}

Themes::Themes(const std::filesystem::path& languageFolder) {
  auto spelling = SpellingOf(languageFolder);
  for (auto name : {"blocked.txt", "refused.txt"})
    for (const auto& line : ContentFile(languageFolder / name).Lines)
      Blocked.push_back(spelling.Typed(line.Fields.front()).Upper(spelling.Culture));
  // Words of two letters can't be avoided, and nobody notices them.
  std::erase_if(Blocked, [](const Letters& word) { return word.Count() < 3; });

  std::vector<Letters> pluralEndings;
  ContentFile file(languageFolder / File);
  for (const auto& line : file.Lines) {
    if (line.Fields.front() == "plural endings") {
      for (auto ending : ContentFile::Split(line.Fields.back(), ','))
        pluralEndings.push_back(spelling.Typed(ending).Upper(spelling.Culture));
      continue;
    }
    const auto& words = All.emplace_back(ReadTheme(file, line, spelling, pluralEndings)).Words;
    auto rude = std::ranges::find_first_of(words, Blocked);
    if (rude != words.end()) file.Fail(line, fmt::format("{} is on the block list", rude->ToString()));
  }
}

}
