#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Crossword {

// A dialog for a grid that is full but has mistakes. The game doesn't use it, because a toast says the same.
Dialogs::BasicModalController::Content PuzzleNearlyFinishedContent();
LegacyModalSceneData PuzzleNearlyFinished(Action afterClosing);

}
