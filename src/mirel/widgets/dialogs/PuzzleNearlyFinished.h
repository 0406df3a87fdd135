#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Dialogs {

// The grid is full but not right. `afterClose` runs when the notice is gone, whichever way it was closed.
LegacyModalSceneData PuzzleNearlyFinished(Action afterClose);

}
