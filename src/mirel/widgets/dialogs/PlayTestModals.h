#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/dialogs/BasicModalController.h"

// The player can close these dialogs only with their buttons. The actions run when the dialog has closed.
namespace Mirel::Dialogs {

// Asks whether the player wants to try a game that isn't released yet. Stores and reports the answer.
LegacyModalSceneData PlayTestOfferModal(Action onPlay, Action onClose);
BasicModalController::Content PlayTestOfferContent(PuzzleType, int totalPuzzles);

LegacyModalSceneData PlayTestPuzzleCompleteModal(Action goToNextPuzzle, Action goHome);
BasicModalController::Content PlayTestPuzzleCompleteContent(int gamesPlayed, int totalPuzzles);

}
