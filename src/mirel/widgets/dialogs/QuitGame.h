#pragma once
#include "mirel/widgets/dialogs/LegacyModalScene.h"

namespace Mirel::Dialogs {

// Asks the player to press the back key once more if he wants to leave. If his puzzles can't be saved, it says why
// instead. Only that key answers with ShouldPopScene.
LegacyModalSceneData QuitGame();

}
