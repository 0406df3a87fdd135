#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Dialogs {

// Asks before auto-check in a crossword or auto-fill in a cryptogram is switched off.
BasicModalController::Content AutoCheckTipContent(TextKey headerText, TextKey descText);
LegacyModalSceneData AutoCheckTipModal(TextKey headerText, TextKey descText, Action onAccept, Action onDeny);

}
