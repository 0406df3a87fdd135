/*
 * Reads the patterns of one kind from its own file, one from the first field of each line, and
 * refuses those with an entry that no word of the clue bank could fill.
 */
#include "server/games/crossword/Patterns.h"

#include "server/content/ClueBank.h"
#include "server/content/ContentFile.h"

namespace Server::Crossword {

std::vector<Grid> ReadPatterns(const std::filesystem::path& content, Kind kind) {
  // In the order of Kind, whose value is the index.
  constexpr const char* names[KindCount] = {"mini.txt", "mini-hard.txt", "regular.txt", "hard.txt"};
  auto fitsAWord = [](const Entry& entry) {
    return entry.Length >= ClueBank::Shortest && entry.Length <= ClueBank::Longest;
  };

  ContentFile file(content / "crossword" / names[int(kind)]);
  std::vector<Grid> patterns;
  for (const auto& line : file.Lines) {
    auto pattern = Grid::Parse(line.Fields.front());
    // Fail must not return, since the next line already uses the pattern.
    if (!pattern) file.Fail(line, "the rows make no square");
    if (!std::ranges::all_of(pattern->Entries(), fitsAWord)) file.Fail(line, "an entry is too short or too long");
    patterns.push_back(std::move(*pattern));
  }
  return patterns;
}

}
