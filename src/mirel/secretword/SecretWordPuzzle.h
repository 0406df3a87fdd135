/*
 * Gives the secret word game a puzzle type of its own, which adds only a store name to the base.
 */
#pragma once
#include "mirel/puzzle/BasePuzzle.h"

namespace Mirel::SecretWord {

struct SecretWordPuzzle : Puzzle::BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.SecretWord.SecretWordPuzzle";
};
BOOST_DESCRIBE_STRUCT(SecretWordPuzzle, (Puzzle::BasePuzzle), ())

}
