#pragma once
#include <optional>
#include <vector>

#include "mirel/games/crossword/Tile.h"
#include "platform/data/Guid.h"

namespace Mirel::Crossword {

enum class CifraDirection { Unknown, Across, Down };

struct CifraTransform {
  Crossword::Coordinates Coordinates;  // the place of the first tile
  CifraDirection Direction{};
};
BOOST_DESCRIBE_STRUCT(CifraTransform, (), (Coordinates, Direction))

// An entry of the crossword: a clue, its answer and its place in the grid.
struct Cifra {
  bool IsAcross() const { return Transform.Direction == CifraDirection::Across; }
  int Length() const;
  Coordinates At(int index) const;
  std::optional<int> IndexOf(Coordinates) const;
  std::vector<int> GetIndexesDeFimDePalavra() const;  // the places where further words start, such as 3 in ICE CREAM

  Guid Id = Guid::Random();
  Guid CifraId;
  std::string Hint;
  std::string Answer;            // with spaces and punctuation
  std::string NormalizedAnswer;  // one capital for each tile
  CifraTransform Transform;
  int SelectedTileIndex = 0;  // the tile with the cursor, or the one that had it last
};
BOOST_DESCRIBE_STRUCT(Cifra, (), (Id, CifraId, Hint, Answer, NormalizedAnswer, Transform, SelectedTileIndex))

}
