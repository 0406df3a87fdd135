#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"

namespace Mirel::Hashtag {

struct HashtagPuzzle : BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Hashtag.HashtagPuzzle";

  PuzzleType Type() const override { return PuzzleType::Hashtag; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 0; }
};
BOOST_DESCRIBE_STRUCT(HashtagPuzzle, (BasePuzzle), ())

}
