#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Dialogs {

// Asks the player whether to give the puzzle up. One of the two actions runs when the dialog has closed.
LegacyModalSceneData GiveUp(PuzzleType, Action onCancel, Action onProceed);

// Returns the contents of that dialog for a player who has won `winSequence` puzzles of this game in a row.
BasicModalController::Content GiveUpContent(PuzzleType, int winSequence);

}
