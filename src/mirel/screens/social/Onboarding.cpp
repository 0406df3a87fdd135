/*
 * Makes the tutorial dialogs for the profile and for friends, and reports their start and
 * completion. The public functions supply the name, content and type, while the shared Onboarding
 * helper adds the analytics and the button's action.
 */
#include "mirel/screens/social/Onboarding.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Social {

namespace {

using Analytics::OnboardingType;
using Dialogs::BasicModalController;

LegacyModalSceneData Onboarding(std::string name, BasicModalController::Content content, OnboardingType type,
                                std::string origin) {
  // The lambda is mutable because it writes the click handler into its own copy of the content.
  auto setUp = [=](BasicModalController& dialog) mutable {
    auto& analytics = dialog.Scene->GetService<Analytics::MirelAnalyticsService>();
    analytics.onboarding_started(type, origin);
    // Completion is reported on this path alone, so a dialog that is closed in another way counts
    // as started but not completed.
    content.Ok.OnClick = [&dialog, &analytics, type, origin] {
      analytics.onboarding_completed(type, origin);
      dialog.Close();
    };
    // The handler must be in the content before Init receives it.
    dialog.Init(content);
  };
  return {std::move(name), Dialogs::BasicModalTemplate, setUp};
}

}

BasicModalController::Content OnboardingProfileContent() {
  return {.Icon = "person",
          .Title = TextKey::profile_onboarding_title,
          .Message = TextKey::profile_onboarding_text_1,
          .Ok = {TextKey::profile_onboarding_button}};
}

// The message joins two separately translated texts with a space.
BasicModalController::Content OnboardingFriendsContent() {
  return {.Icon = "people",
          .Title = TextKey::friends_onboarding_title,
          .Message = Words(TextKey::friends_onboarding_text_1) + " " + Words(TextKey::friends_onboarding_text_2),
          .Ok = {TextKey::friends_onboarding_button}};
}

LegacyModalSceneData OnboardingProfile(std::string origin) {
  return Onboarding("OnboardingSocialProfile", OnboardingProfileContent(), OnboardingType::SocialProfile, origin);
}

LegacyModalSceneData OnboardingFriends(std::string origin) {
  return Onboarding("OnboardingSocialFriends", OnboardingFriendsContent(), OnboardingType::SocialFriends, origin);
}

}
