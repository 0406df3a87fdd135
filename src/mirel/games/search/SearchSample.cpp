#include "mirel/games/search/SearchSample.h"

namespace Mirel::Search {

namespace {

using Rows = std::vector<std::string_view>;

constexpr SearchTilePosition Steps[] = {{1, 0}, {0, 1}, {1, 1}, {1, -1}, {-1, 0}, {0, -1}, {-1, -1}, {-1, 1}};

// As far as the rows spell the word.
std::vector<SearchTilePosition> Follow(const Rows& rows, std::string_view word, SearchTilePosition start,
                                       SearchTilePosition step) {
  std::vector<SearchTilePosition> run;
  for (auto [x, y] = start; char letter : word) {
    bool inside = y >= 0 && y < std::ssize(rows) && x >= 0 && x < std::ssize(rows[y]);
    if (!inside || rows[y][x] != letter) break;
    run.push_back({x, y});
    x += step.Linha;
    y += step.Coluna;
  }
  return run;
}

std::vector<SearchTilePosition> Locate(const Rows& rows, std::span<const SearchTile> tiles, std::string_view word) {
  for (auto& tile : tiles)
    for (auto step : Steps)
      if (auto run = Follow(rows, word, tile.Position(), step); run.size() == word.size()) return run;
  throw std::logic_error(fmt::format("{} is not in the sample.", word));
}

}

SearchPuzzle SamplePuzzle(std::string theme, const Rows& rows, const std::vector<std::string_view>& words) {
  SearchPuzzle puzzle;
  puzzle.Theme = std::move(theme);
  for (int y = 0; y < std::ssize(rows); y++)
    for (int x = 0; x < std::ssize(rows[y]); x++) puzzle.PuzzleBoard.push_back({std::string(1, rows[y][x]), x, y});
  for (auto text : words) {
    auto& word = puzzle.PuzzleCorrectWords.emplace_back();
    word.Word = word.NormalizedWord = text;
    word.TilePositions = Locate(rows, puzzle.PuzzleBoard, text);
  }
  puzzle.Init();
  return puzzle;
}

void FindWord(SearchPuzzle& puzzle, int index) {
  auto& word = puzzle.PuzzleCorrectWords.at(index);
  auto selection = puzzle.BeginSelection(word.FirstTile());
  selection.Last = word.LastTile();
  puzzle.CheckIfAttemptIsCorrect(selection);
}

}
