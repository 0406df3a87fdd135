#pragma once
#include "mirel/widgets/dialogs/LegacyModalScene.h"

namespace Mirel::Dialogs {

// Tells the player to press the back key again to leave the game. If the puzzles can't be saved, it says why instead.
// Only the back key answers with ShouldPopScene.
LegacyModalSceneData QuitGame();

}
