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

// `Linha` grows to the right and `Coluna` downwards.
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

// One word to find.
class SearchCorrectWord {
public:
  // Finds out at which end of its positions it begins. A word that doesn't fit the board is an error.
  void Init(std::span<const SearchTile> board, const Culture&);

  std::span<const SearchTilePosition> Tiles() const { return tiles_; }  // first letter first
  SearchTilePosition FirstTile() const { return tiles_.front(); }
  SearchTilePosition LastTile() const { return tiles_.back(); }
  bool HasEnds(SearchTilePosition, SearchTilePosition) const;  // in either order

  std::string Word;            // as it is listed
  std::string NormalizedWord;  // as it is spelled on the board
  std::vector<SearchTilePosition> TilePositions;
  bool PalavraEncontrada = false;      // it is found
  SearchSnakeColor Color{};            // in which it was found
  SearchSnakeColor ValidationColor{};  // of its hints
  int HintsUsed = 0;                   // so many of its first tiles are marked

private:
  std::vector<SearchTilePosition> tiles_;

  BOOST_DESCRIBE_CLASS(SearchCorrectWord, (),
                       (Word, NormalizedWord, TilePositions, PalavraEncontrada, Color, ValidationColor, HintsUsed), (),
                       ())
};

}
