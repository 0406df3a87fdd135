#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/dialogs/BasicModalController.h"

// The two questions of a play test. Only their buttons close them; the actions run when the dialog is gone.
namespace Mirel::Dialogs {

// Will the player try a game that isn't out yet? Showing and accepting it are recorded and reported.
LegacyModalSceneData PlayTestOfferModal(Action onPlay, Action onClose);
BasicModalController::Content PlayTestOfferContent(PuzzleType, int totalPuzzles);

// Between two puzzles of the test.
LegacyModalSceneData PlayTestPuzzleCompleteModal(Action goToNextPuzzle, Action goHome);
BasicModalController::Content PlayTestPuzzleCompleteContent(int gamesPlayed, int totalPuzzles);

}
