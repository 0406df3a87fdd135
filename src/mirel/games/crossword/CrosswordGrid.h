#pragma once
#include <functional>

#include "mirel/games/crossword/Cifra.h"

namespace Platform {
class Culture;
}

namespace Wire {
struct CrosswordModel;
}

namespace Mirel::Crossword {

// Every tile lies in one entry across and in one down.
struct CrosswordGrid {
  using TileTest = std::function<bool(const Tile&)>;

  // Throws an exception if an entry doesn't fit the others.
  static CrosswordGrid From(const Wire::CrosswordModel&, const Culture&);

  const Tile* FindTile(Coordinates) const;  // null for a block or a place outside the grid
  const Tile& TileOf(const Cifra&, int index) const;
  Tile& TileOf(const Cifra&, int index);
  const Cifra* CifraThrough(Coordinates, CifraDirection) const;
  int NumberOf(const Cifra& cifra) const { return TileOf(cifra, 0).Number; }

  // Returns the index of the entry's first tile from `start` on that passes the test. `step` is +1 or -1.
  std::optional<int> Search(const Cifra&, const TileTest&, int start = 0, int step = 1) const;
  bool Complete(const Cifra& cifra) const { return !Search(cifra, &Tile::Empty); }
  bool Correct(const Cifra& cifra) const { return !Search(cifra, std::not_fn(&Tile::CorrectlyAssigned)); }
  bool Validated(const Cifra& cifra) const { return !Search(cifra, &Tile::Open); }
  // Validates the entry if it is correct. Returns false if it is wrong or was validated before.
  bool Check(const Cifra&);

  static constexpr WireName WireNames[] = {{"Cifras", "_cifras"}, {"Tiles", "_tiles"}};
  int Width = 0, Height = 0;
  std::vector<Cifra> Cifras;  // first those across, row by row, then those down, column by column
  std::vector<Tile> Tiles;    // row by row
};
BOOST_DESCRIBE_STRUCT(CrosswordGrid, (), (Width, Height, Cifras, Tiles))

}
