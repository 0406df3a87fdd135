#pragma once
#include "mirel/games/tangle/TanglePuzzle.h"
#include "mirel/widgets/dialogs/LegacyModalScene.h"

// Both dialogs call `onClose` when they have closed, whichever way the player closed them.
namespace Mirel::Tangle {

enum class TanglePowerUpModalReturnCode { ApplyBestTrack, RevealNext, DontApplyBestTrack };

LegacyModalSceneData BestTrackDialog(const TanglePuzzle&, int cost,
                                     std::function<void(TanglePowerUpModalReturnCode)> onClose);

// Asks the player before all steps are cleared, or when a hard puzzle has no steps left.
LegacyModalSceneData RestartDialog(std::function<void(bool restartGame)> onClose);

}
