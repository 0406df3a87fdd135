#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

// Each tutorial is shown at the first visit. `origin` says how the player has come to the tab.
namespace Mirel::Social {

Dialogs::BasicModalController::Content OnboardingProfileContent();
Dialogs::BasicModalController::Content OnboardingFriendsContent();

LegacyModalSceneData OnboardingProfile(std::string origin);
LegacyModalSceneData OnboardingFriends(std::string origin);

}
