#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/dialogs/BasicModalController.h"

// The two dialogs of a play test. The player can close them only with their buttons. The actions run when the dialog
// has closed.
namespace Mirel::Dialogs {

// Asks whether the player wants to try a game that isn't released yet. The game stores and reports that the dialog was
// shown, and whether the player accepts.
LegacyModalSceneData PlayTestOfferModal(Action onPlay, Action onClose);
BasicModalController::Content PlayTestOfferContent(PuzzleType, int totalPuzzles);

// Is shown between two puzzles of the play test.
LegacyModalSceneData PlayTestPuzzleCompleteModal(Action goToNextPuzzle, Action goHome);
BasicModalController::Content PlayTestPuzzleCompleteContent(int gamesPlayed, int totalPuzzles);

}
