#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Dialogs {

// Asks the player before a help is switched off: auto-check in a crossword, or auto-fill in a cryptogram.
BasicModalController::Content AutoCheckTipContent(TextKey headerText, TextKey descText);
LegacyModalSceneData AutoCheckTipModal(TextKey headerText, TextKey descText, Action onAccept, Action onDeny);

}
