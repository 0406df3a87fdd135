#pragma once
#include <span>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "wire/puzzle/Search.h"

namespace Platform {
class Culture;
}

namespace Mirel::Search {

using Wire::SearchSnakeColor;

// The position of a tile. `Linha` counts to the right and `Coluna` down.
struct SearchTilePosition {
  int Linha = 0, Coluna = 0;

  auto operator<=>(const SearchTilePosition&) const = default;
};
BOOST_DESCRIBE_STRUCT(SearchTilePosition, (), (Linha, Coluna))

struct SearchTile {
  SearchTilePosition Position() const { return {Linha, Coluna}; }

  std::string Letter;
  int Linha = 0, Coluna = 0;
};
BOOST_DESCRIBE_STRUCT(SearchTile, (), (Letter, Linha, Coluna))

// A word that the player has to find.
class SearchCorrectWord {
public:
  // Finds out at which end of its positions the word begins. Throws an exception if it doesn't fit the board.
  void Init(std::span<const SearchTile> board, const Culture&);

  std::span<const SearchTilePosition> Tiles() const { return tiles_; }  // beginning with the first letter
  SearchTilePosition FirstTile() const { return tiles_.front(); }
  SearchTilePosition LastTile() const { return tiles_.back(); }
  bool HasEnds(SearchTilePosition, SearchTilePosition) const;  // the two positions may be in any order

  std::string Word;            // as the list shows it
  std::string NormalizedWord;  // as the tiles spell it
  std::vector<SearchTilePosition> TilePositions;
  bool PalavraEncontrada = false;      // the player has found the word
  SearchSnakeColor Color{};            // the colour of the found word
  SearchSnakeColor ValidationColor{};  // the colour of the word's hints
  int HintsUsed = 0;                   // how many of its first letters hints have marked

private:
  std::vector<SearchTilePosition> tiles_;

  BOOST_DESCRIBE_CLASS(SearchCorrectWord, (),
                       (Word, NormalizedWord, TilePositions, PalavraEncontrada, Color, ValidationColor, HintsUsed), (),
                       ())
};

}
