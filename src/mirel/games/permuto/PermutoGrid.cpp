/*
 * Places the words of a Permuto, makes their tiles and decides which letters a hint reveals. A
 * word knows its start and direction; the tiles hold the letters and whether they are filled.
 * CreateTiles reads the positions, so StackInColumns has to run before it. Crossing words share a
 * tile, which means that filling one word can also advance or complete another.
 */
#include "mirel/games/permuto/PermutoGrid.h"

#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::Permuto {

namespace {

int LengthOf(const PermutoWord& word) { return Letters(word.NormalizedWord).Count(); }

// The list must not be empty, or size() - 1 would wrap round to a huge index. Both callers make
// sure of that.
Cell Pick(const Cells& cells, std::mt19937& random) {
  return cells[std::uniform_int_distribution<std::size_t>(0, cells.size() - 1)(random)];
}

// Chooses the tiles for RevealFiveLetters in passes that grow less careful. Each choice is filled
// in the grid at once, so the next one already sees it and no tile is picked twice.
class FiveLetters {
public:
  FiveLetters(PermutoGrid& grid, std::mt19937& random) : grid_(grid), random_(random) {}

  // Fills one tile of each word, but never the last empty tile of a word. Words with the fewest empty tiles come first.
  void RevealHarmlessOnes() {
    // Gathered across all words, because such a tile may also lie in a longer word, and filling it
    // there would complete the shorter one.
    Cells last;
    for (auto& word : grid_.CorrectWords)
      if (auto empty = grid_.EmptyTiles(word); empty.size() == 1) last.push_back(empty.front());

    auto words = WordsLackingSeveral();
    std::ranges::stable_sort(words, {}, [&](auto& word) { return grid_.EmptyTiles(word).size(); });
    for (auto& word : words) {
      auto candidates = grid_.EmptyTiles(word);
      std::erase_if(candidates, [&](Cell cell) { return std::ranges::count(last, cell) > 0; });
      RevealOneOf(candidates);
    }
  }

  // Builds the list anew each round, since fills change which words lack at least two letters. The
  // first word of a round always has an empty tile, so every round makes progress and the loop
  // ends.
  void RevealWordByWord() {
    for (auto words = WordsLackingSeveral(); !words.empty() && !Enough(); words = WordsLackingSeveral())
      for (auto& word : words) RevealOneOf(grid_.EmptyTiles(word));
  }

  // May complete words. It stops at the full number or when the grid has no empty tile left.
  void RevealAnyOthers() {
    while (RevealOneOf(AllEmptyTiles())) {}
  }

  Cells Revealed;

private:
  bool Enough() const { return Revealed.size() == PermutoGrid::RevealLettersAmount; }

  bool RevealOneOf(const Cells& candidates) {
    if (Enough() || candidates.empty()) return false;
    Revealed.push_back(Pick(candidates, random_));
    grid_.Fill({Revealed.back()});
    return true;
  }

  std::vector<PermutoWord> WordsLackingSeveral() const {
    auto words = grid_.CorrectWords;
    std::erase_if(words, [&](auto& word) { return grid_.EmptyTiles(word).size() < 2; });
    return words;
  }

  Cells AllEmptyTiles() const {
    Cells cells;
    for (auto& tile : grid_.Tiles)
      if (!tile.Filled) cells.push_back(tile.Position);
    return cells;
  }

  PermutoGrid& grid_;
  std::mt19937& random_;
};

}

// A vertical word of 3 letters from 2/1 covers 2/1, 2/2 and 2/3.
Cells PermutoWord::Cells() const {
  auto [x, y] = FirstTilePosition;
  // The qualifier is needed because inside this method Cells means the method itself.
  Permuto::Cells cells;
  for (int i = 0; i < LengthOf(*this); i++)
    cells.push_back(Orientation == WordOrientation::Vertical ? Cell{x, y + i} : Cell{x + i, y});
  return cells;
}

// Where words cross, the second one finds the tile of the first and adds none, but both must have
// the same letter there.
void PermutoGrid::CreateTiles() {
  for (auto& word : CorrectWords) {
    Letters letters(word.NormalizedWord);
    for (int i = 0; Cell cell : word.Cells()) {
      auto letter = ToUtf8(letters[i++]);
      auto crossed = std::ranges::find(Tiles, cell, &PermutoTile::Position);
      if (crossed == Tiles.end())
        Tiles.push_back({letter, cell});
      else if (crossed->Letter != letter)
        throw std::logic_error(fmt::format("Há dois tiles diferentes no mesmo lugar {}/{}", cell.X, cell.Y));
    }
  }
}

// With 5 words, rows is 3: ranks 0 to 2 go into the first column and 3 and 4 into the second. The
// words are sorted by length, so the last of the first column is its longest; at 4 letters the
// second column starts at 5, which leaves one free cell between. The order of CorrectWords itself
// stays as it was.
void PermutoGrid::StackInColumns(const Culture& culture) {
  auto ordered = OrderWords(culture);
  int rows = int(ordered.size() + 1) / 2;
  for (auto& word : CorrectWords) {
    int rank = int(std::ranges::find(ordered, word.Word, &PermutoWord::Word) - ordered.begin());
    int secondColumn = LengthOf(ordered[rows - 1]) + 1;
    word.FirstTilePosition = rank < rows ? Cell{0, rank} : Cell{secondColumn, rank - rows};
    word.Orientation = WordOrientation::Horizontal;
  }
}

std::vector<PermutoWord> PermutoGrid::OrderWords(const Culture& culture) const {
  auto words = CorrectWords;
  std::ranges::sort(words, culture.Before(), &PermutoWord::Word);
  // Must come second and be stable, so that words of equal length stay in alphabetical order.
  std::ranges::stable_sort(words, {}, LengthOf);
  return words;
}

// Throws for a cell without a tile, so EmptyTiles works only once CreateTiles has run.
const PermutoTile& PermutoGrid::TileAt(Cell cell) const {
  auto tile = std::ranges::find(Tiles, cell, &PermutoTile::Position);
  if (tile == Tiles.end()) throw std::out_of_range(fmt::format("O tile {}/{} não existe no board", cell.X, cell.Y));
  return *tile;
}

Cells PermutoGrid::EmptyTiles(const PermutoWord& word) const {
  auto cells = word.Cells();
  std::erase_if(cells, [this](Cell cell) { return TileAt(cell).Filled; });
  return cells;
}

std::vector<std::string> PermutoGrid::FilledWords() const {
  std::vector<std::string> words;
  for (auto& word : CorrectWords)
    if (Filled(word)) words.push_back(word.NormalizedWord);
  return words;
}

// Positions count from 0, so a rightmost tile at X = 4 means 5 columns.
Cell PermutoGrid::Size() const {
  Cell size;
  for (auto& tile : Tiles) size = {std::max(size.X, tile.Position.X + 1), std::max(size.Y, tile.Position.Y + 1)};
  return size;
}

void PermutoGrid::Fill(const Cells& cells) {
  for (auto& tile : Tiles)
    if (std::ranges::count(cells, tile.Position)) tile.Filled = true;
}

// Clears all tiles before filling any, or a later word could empty a crossing that an earlier one
// needs. Single letters revealed outside the listed words are lost.
void PermutoGrid::FillOnly(const std::vector<std::string>& normalizedWords) {
  for (auto& tile : Tiles) tile.Filled = false;
  for (auto& word : CorrectWords)
    if (std::ranges::count(normalizedWords, word.NormalizedWord)) Fill(word.Cells());
}

// Picks a tile in the unfinished word with the most filled letters: 5 letters with 2 empty count
// as 3. Among equals the first word wins.
Cell PermutoGrid::RevealLetter(std::mt19937& random) {
  auto progress = [this](auto& word) { return Filled(word) ? -1 : LengthOf(word) - int(EmptyTiles(word).size()); };
  auto word = std::ranges::max_element(CorrectWords, {}, progress);
  // Finished words count as -1, below an untouched word's 0, so if the best one is finished, all
  // are.
  if (word == CorrectWords.end() || Filled(*word))
    throw std::logic_error("Permuto: Não há palavras disponíveis para revelar letras");

  Cell cell = Pick(EmptyTiles(*word), random);
  Fill({cell});
  return cell;
}

// The order matters: only when the gentler passes fall short of the number may a reveal complete a
// word.
Cells PermutoGrid::RevealFiveLetters(std::mt19937& random) {
  FiveLetters five(*this, random);
  five.RevealHarmlessOnes();
  five.RevealWordByWord();
  five.RevealAnyOthers();
  return five.Revealed;
}

}
