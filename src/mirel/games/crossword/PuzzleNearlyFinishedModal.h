#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Crossword {

// Tells that the grid is full, but not yet right.
Dialogs::BasicModalController::Content PuzzleNearlyFinishedContent();
LegacyModalSceneData PuzzleNearlyFinished(Action afterClosing);

}
