#pragma once
#include <random>
#include <vector>

#include "mirel/services/Mirel.h"
#include "mirel/services/values/WordOrientation.h"
#include "pelto/json/Describe.h"

namespace Platform {
class Culture;
}

namespace Mirel::Permuto {

struct Cell {
  int X = 0, Y = 0;  // counted from the upper left

  auto operator<=>(const Cell&) const = default;
};
BOOST_DESCRIBE_STRUCT(Cell, (), (X, Y))

using Cells = std::vector<Cell>;

struct PermutoTile {
  std::string Letter;
  Cell Position;
  bool Filled = false;
};
BOOST_DESCRIBE_STRUCT(PermutoTile, (), (Letter, Position, Filled))

struct PermutoWord {
  Permuto::Cells Cells() const;  // in the order of the letters

  std::string NormalizedWord;  // one letter for each tile
  std::string Word;            // with its accents, for lists
  Cell FirstTilePosition;
  WordOrientation Orientation{};
};
BOOST_DESCRIBE_STRUCT(PermutoWord, (), (NormalizedWord, Word, FirstTilePosition, Orientation))

// Words that cross share a tile. A word is found when all its tiles are filled.
struct PermutoGrid {
  static constexpr int RevealLettersAmount = 5;

  void CreateTiles();                   // throws if two words have different letters in the same cell
  void StackInColumns(const Culture&);  // for hard puzzles; must be called before CreateTiles
  std::vector<PermutoWord> OrderWords(const Culture&) const;  // sorted by length, then by the alphabet

  const PermutoTile& TileAt(Cell) const;
  Cells EmptyTiles(const PermutoWord&) const;
  bool Filled(const PermutoWord& word) const { return EmptyTiles(word).empty(); }
  std::vector<std::string> FilledWords() const;
  Cell Size() const;

  void Fill(const Cells&);
  void FillOnly(const std::vector<std::string>& normalizedWords);
  Cell RevealLetter(std::mt19937&);  // fills a tile of the open word with the most letters
  // Fills tiles of different words, and completes a word only if there is no other tile.
  Cells RevealFiveLetters(std::mt19937&);

  std::vector<PermutoWord> CorrectWords;
  std::vector<PermutoTile> Tiles;
};
BOOST_DESCRIBE_STRUCT(PermutoGrid, (), (CorrectWords, Tiles))

}
