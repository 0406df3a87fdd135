/*
 * Builds a small Search puzzle from rows of text, and finds words in it as a player would. The
 * positions of the words aren't given but searched for in the grid, so a sample needs only its
 * rows and its words.
 */
#include "mirel/games/search/SearchSample.h"

#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::Search {

namespace {

using Rows = std::vector<Letters>;

// Right, down and the diagonals, then their opposites. If a word can be read in several directions
// from one tile, the first in this order is taken.
constexpr SearchTilePosition Steps[] = {{1, 0}, {0, 1}, {1, 1}, {1, -1}, {-1, 0}, {0, -1}, {-1, -1}, {-1, 1}};

std::vector<SearchTilePosition> Follow(const Rows& rows, const Letters& word, SearchTilePosition start,
                                       SearchTilePosition step) {
  std::vector<SearchTilePosition> run;
  for (auto [x, y] = start; char32_t letter : word) {
    // Must be tested before the letter is read. Rows may differ in length, so the limit for x is
    // that of the current row.
    bool inside = y >= 0 && y < std::ssize(rows) && x >= 0 && x < rows[y].Count();
    // Stopping early leaves a run shorter than the word, which Locate takes as a miss. In the rows
    // CAR and OXO, COT read downwards ends after two tiles.
    if (!inside || rows[y][x] != letter) break;
    run.push_back({x, y});
    x += step.Linha;
    y += step.Coluna;
  }
  return run;
}

std::vector<SearchTilePosition> Locate(const Rows& rows, std::span<const SearchTile> tiles, const Letters& word) {
  for (auto& tile : tiles)
    for (auto step : Steps)
      if (auto run = Follow(rows, word, tile.Position(), step); std::ssize(run) == word.Count()) return run;
  throw std::logic_error(fmt::format("{} is not in the sample.", word.ToString()));
}

}

SearchPuzzle SamplePuzzle(std::string theme, const std::vector<std::string>& texts,
                          const std::vector<std::string>& words) {
  Rows rows(texts.begin(), texts.end());
  SearchPuzzle puzzle;
  puzzle.Theme = std::move(theme);
  for (int y = 0; y < std::ssize(rows); y++)
    for (int x = 0; x < rows[y].Count(); x++) puzzle.PuzzleBoard.push_back({ToUtf8(rows[y][x]), x, y});
  for (auto& text : words) {
    auto& word = puzzle.PuzzleCorrectWords.emplace_back();
    word.Word = word.NormalizedWord = text;
    // The board must be complete by now, because Locate tries its tiles as starting points in row
    // order.
    word.TilePositions = Locate(rows, puzzle.PuzzleBoard, text);
  }
  // Comes last, since it checks the words against the board and sets the tiles that FindWord
  // reads.
  puzzle.Init();
  return puzzle;
}

void FindWord(SearchPuzzle& puzzle, int index) {
  auto& word = puzzle.PuzzleCorrectWords.at(index);
  // Goes through a normal selection, so the colour, the list of found words and the marks change
  // as they do in play.
  auto selection = puzzle.BeginSelection(word.FirstTile());
  selection.Last = word.LastTile();
  puzzle.CheckIfAttemptIsCorrect(selection);
}

}
