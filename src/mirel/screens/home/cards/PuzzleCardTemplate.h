/*
 * Declares the builders that add a card to a row and return it, with its click action left to the
 * caller.
 */
#pragma once
#include "mirel/screens/home/cards/PuzzleCardController.h"
#include "mirel/screens/home/cards/PuzzleCardHolderController.h"

namespace Mirel::Home {

PuzzleCardController& AddSquareCard(Builder& row, const PuzzleCard&);
PuzzleCardController& AddWideCard(Builder& row, const PuzzleCard&);

}
