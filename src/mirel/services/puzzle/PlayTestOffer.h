/*
 * Holds the stored state of one play-test invitation, which PlayTestOfferService reads and
 * updates.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Puzzle {

struct PlayTestOffer {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.PlayTest.PlayTestOffer";

  Guid Id;
  Wire::PuzzleType PuzzleType{};
  bool PlayedOneOfferedPuzzle = false;
  int Iteration = 0;  // the invitation that the other members describe
  int TotalTimesShowed = 0;
};
// Boost.Describe sees just the members listed here, so a new field has to be added to the list.
BOOST_DESCRIBE_STRUCT(PlayTestOffer, (), (Id, PuzzleType, PlayedOneOfferedPuzzle, Iteration, TotalTimesShowed))

}
