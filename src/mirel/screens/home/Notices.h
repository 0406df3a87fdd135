#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Home {

// Welcomes a player who has been away for long.
LegacyModalSceneData OldUsersTutorial();
Dialogs::BasicModalController::Content OldUsersContent();

// Explains the daily goal. `onClose` runs on every way out, before the dialog closes.
LegacyModalSceneData DailyGoalAchievedTutorial(Action onClose);
Dialogs::BasicModalController::Content DailyGoalContent();

}
