#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Dialogs {

// One of the two actions runs when the dialog has closed.
LegacyModalSceneData GiveUp(PuzzleType, Action onCancel, Action onProceed);

// `winSequence` is the number of puzzles of this game that the player has won in a row.
BasicModalController::Content GiveUpContent(PuzzleType, int winSequence);

}
