#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Crossword {

// Tells the player that the grid is full but has mistakes.
Dialogs::BasicModalController::Content PuzzleNearlyFinishedContent();
LegacyModalSceneData PuzzleNearlyFinished(Action afterClosing);

}
