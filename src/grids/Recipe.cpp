#include "grids/Recipe.h"

#include "platform/text/Numbers.h"
#include "server/content/ClueBank.h"
#include "server/content/ContentFile.h"

namespace Grids {

static std::vector<Grid> ReadPatterns(const ContentFile& file) {
  auto fitsAWord = [](const Entry& entry) {
    return entry.Length >= ClueBank::Shortest && entry.Length <= ClueBank::Longest;
  };

  std::vector<Grid> patterns;
  for (const auto& line : file.Lines) {
    auto pattern = Grid::Parse(line.Fields.front());
    if (!pattern) file.Fail(line, "the rows make no square");
    if (!std::ranges::all_of(pattern->Entries(), fitsAWord)) file.Fail(line, "an entry is too short or too long");
    patterns.push_back(std::move(*pattern));
  }
  return patterns;
}

Recipe::Recipe(const std::filesystem::path& languageFolder) {
  ContentFile file(languageFolder / File);
  for (const auto& line : file.Lines) {
    if (line.Fields.size() != 2) file.Fail(line, "a line has two fields");
    auto kind = std::ranges::find(KindNames, line.Fields[0]) - KindNames;
    if (kind < KindCount)
      Patterns[kind] = ReadPatterns(ContentFile(languageFolder.parent_path() / "crossword" / line.Fields[1]));
    else if (auto days = ReadNumber<int>(line.Fields[1]); days && line.Fields[0] == "rest")
      RestDays = *days;
    else
      file.Fail(line, "this is neither a kind of crossword nor the days of rest");
  }
  if (std::ranges::any_of(Patterns, &std::vector<Grid>::empty))
    throw ContentError(fmt::format("{}: a kind of crossword has no patterns", (languageFolder / File).string()));
}

}
