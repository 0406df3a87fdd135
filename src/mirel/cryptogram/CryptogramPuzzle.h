/*
 * Gives cryptograms a puzzle type and a StoreName of their own, with the data of BasePuzzle.
 */
#pragma once
#include "mirel/puzzle/BasePuzzle.h"

namespace Mirel::Cryptogram {

struct CryptogramPuzzle : Puzzle::BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.CryptogramPuzzle.CryptogramPuzzle";
};
BOOST_DESCRIBE_STRUCT(CryptogramPuzzle, (Puzzle::BasePuzzle), ())

}
