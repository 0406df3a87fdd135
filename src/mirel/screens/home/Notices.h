#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Home {

// Welcomes a player who has been away for long.
LegacyModalSceneData OldUsersTutorial();
Dialogs::BasicModalController::Content OldUsersContent();

// Explains the daily goal. `onClose` runs on every way out, before the dialog closes.
LegacyModalSceneData DailyGoalAchievedTutorial(Action onClose);
Dialogs::BasicModalController::Content DailyGoalContent();

// Invites a player without a profile to make one. Its only button runs `callback`, when the dialog is gone.
LegacyModalSceneData GoToSocialModal(Action callback);
Dialogs::BasicModalController::Content GoToSocialContent();

}
