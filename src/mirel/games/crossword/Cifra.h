#pragma once
#include <optional>
#include <vector>

#include "mirel/games/crossword/Tile.h"
#include "platform/data/Guid.h"

namespace Mirel::Crossword {

enum class CifraDirection { Unknown, Across, Down };

struct CifraTransform {
  Crossword::Coordinates Coordinates;  // of the first tile
  CifraDirection Direction{};
};
BOOST_DESCRIBE_STRUCT(CifraTransform, (), (Coordinates, Direction))

// An entry: a clue, its answer and where that lies. The tiles belong to the puzzle.
struct Cifra {
  bool IsAcross() const { return Transform.Direction == CifraDirection::Across; }
  int Length() const;
  Coordinates At(int index) const;
  std::optional<int> IndexOf(Coordinates) const;
  std::vector<int> GetIndexesDeFimDePalavra() const;  // where further words start: 3 in ICE CREAM

  Guid Id = Guid::Random();
  Guid CifraId;  // on the server
  std::string Hint;
  std::string Answer;            // as it is written, with spaces and punctuation
  std::string NormalizedAnswer;  // a capital for each tile
  CifraTransform Transform;
  int SelectedTileIndex = 0;  // where the cursor stands, or stood last
};
BOOST_DESCRIBE_STRUCT(Cifra, (), (Id, CifraId, Hint, Answer, NormalizedAnswer, Transform, SelectedTileIndex))

}
