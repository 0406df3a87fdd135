#pragma once
#include "mirel/screens/home/cards/PuzzleCardHolderController.h"

namespace Mirel::Home {

// Both share their row evenly with its other members.
ButtonController& AddSquareCard(Builder& row, const PuzzleCard&);
ButtonController& AddWideCard(Builder& row, const PuzzleCard&);

}
