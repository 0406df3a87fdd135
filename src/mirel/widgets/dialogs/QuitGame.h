#pragma once
#include "mirel/widgets/dialogs/LegacyModalScene.h"

namespace Mirel::Dialogs {

// Tells the player to press the back key again to leave the game. Only that key answers with ShouldPopScene.
LegacyModalSceneData QuitGame();

}
