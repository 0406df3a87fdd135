#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"

// What a page says of itself at the first visit. `origin` is how the player came to the tab.
namespace Mirel::Social {

Dialogs::BasicModalController::Content OnboardingProfileContent();
Dialogs::BasicModalController::Content OnboardingFriendsContent();

LegacyModalSceneData OnboardingProfile(std::string origin);
LegacyModalSceneData OnboardingFriends(std::string origin);

}
