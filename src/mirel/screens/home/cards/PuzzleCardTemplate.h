#pragma once
#include "mirel/screens/home/cards/PuzzleCardController.h"
#include "mirel/screens/home/cards/PuzzleCardHolderController.h"

namespace Mirel::Home {

// Both share their row evenly with its other members.
PuzzleCardController& AddSquareCard(Builder& row, const PuzzleCard&);
PuzzleCardController& AddWideCard(Builder& row, const PuzzleCard&);

}
