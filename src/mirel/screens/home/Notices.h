#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

namespace Mirel::Home {

// Welcomes a player who hasn't played for a long time.
LegacyModalSceneData OldUsersTutorial();
Dialogs::BasicModalController::Content OldUsersContent();

// `onClose` runs before the dialog closes, whichever way the player closes it.
LegacyModalSceneData DailyGoalAchievedTutorial(Action onClose);
Dialogs::BasicModalController::Content DailyGoalContent();

// Invites a player without a profile to create one. `callback` runs when the player has agreed.
LegacyModalSceneData GoToSocialModal(Action callback);
Dialogs::BasicModalController::Content GoToSocialContent();

}
