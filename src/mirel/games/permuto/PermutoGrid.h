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
  int X = 0, Y = 0;  // to the right and down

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
  Permuto::Cells Cells() const;  // in the order of its letters

  std::string NormalizedWord;  // as it is spelled on tiles
  std::string Word;            // as it is shown in lists
  Cell FirstTilePosition;
  WordOrientation Orientation{};
};
BOOST_DESCRIBE_STRUCT(PermutoWord, (), (NormalizedWord, Word, FirstTilePosition, Orientation))

// The answers and their tiles. Words that cross share a tile, and a word is found when all its tiles are filled.
struct PermutoGrid {
  static constexpr int RevealLettersAmount = 5;

  void CreateTiles();                                         // an error if two words put different letters on one cell
  void StackInColumns(const Culture&);                        // for hard puzzles, before the tiles are created
  std::vector<PermutoWord> OrderWords(const Culture&) const;  // by length, then as in a dictionary

  const PermutoTile& TileAt(Cell) const;
  Cells EmptyTiles(const PermutoWord&) const;
  bool Filled(const PermutoWord& word) const { return EmptyTiles(word).empty(); }
  std::vector<std::string> FilledWords() const;  // normalized
  Cell Size() const;

  void Fill(const Cells&);
  void FillOnly(const std::vector<std::string>& normalizedWords);
  Cell RevealLetter(std::mt19937&);        // of the open word that shows the most letters
  Cells RevealFiveLetters(std::mt19937&);  // spread over the words; it completes one only if it must

  std::vector<PermutoWord> CorrectWords;
  std::vector<PermutoTile> Tiles;
};
BOOST_DESCRIBE_STRUCT(PermutoGrid, (), (CorrectWords, Tiles))

}
