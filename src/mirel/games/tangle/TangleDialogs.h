#pragma once
#include "mirel/games/tangle/TanglePuzzle.h"
#include "mirel/widgets/dialogs/LegacyModalScene.h"

// Both dialogs call `onClose` when they are gone, however they were closed.
namespace Mirel::Tangle {

enum class TanglePowerUpModalReturnCode { ApplyBestTrack, RevealNext, DontApplyBestTrack };

// Shows as much of the optimal path as is revealed. One more step costs `cost` coins.
LegacyModalSceneData BestTrackDialog(const TanglePuzzle&, int cost,
                                     std::function<void(TanglePowerUpModalReturnCode)> onClose);

// Before all steps are cleared, or when those of a hard puzzle are used up.
LegacyModalSceneData RestartDialog(std::function<void(bool restartGame)> onClose);

}
