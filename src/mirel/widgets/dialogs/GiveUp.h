#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Dialogs {

// Asks whether the player really gives the puzzle up. One of the two actions runs when the dialog is gone.
LegacyModalSceneData GiveUp(PuzzleType, Action onCancel, Action onProceed);

// What that dialog shows to a player who has won so many of this game in a row.
BasicModalController::Content GiveUpContent(PuzzleType, int winSequence);

}
