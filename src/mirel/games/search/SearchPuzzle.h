#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"

namespace Mirel::Search {

struct SearchPuzzle : BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Search.SearchPuzzle";

  PuzzleType Type() const override { return PuzzleType::Search; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 0; }
};
BOOST_DESCRIBE_STRUCT(SearchPuzzle, (BasePuzzle), ())

}
