#pragma once
#include "mirel/widgets/dialogs/LegacyModalScene.h"

namespace Mirel::Dialogs {

// Asks the player to press the back key once more if he wants to leave. Only that answers with ShouldPopScene.
LegacyModalSceneData QuitGame();

}
