/*
 * Runs the flame tutorial and reports its start and its end. Init must come first, because it
 * stores the scene and creates the controller that the other methods use. The caller asks whether
 * the tutorial is due; opening it doesn't check again.
 */
#include "mirel/screens/home/HomeTutorialController.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "mirel/widgets/tutorial/TutorialController.h"

namespace Mirel::Home {

using Analytics::MirelAnalyticsService, Analytics::OnboardingType;

void HomeTutorialController::Init(IGenericSceneManager& screen) {
  screen_ = &screen;
  tutorial_ = Owner().Add<Tutorial::TutorialController>();
}

bool HomeTutorialController::IsFlameTutorialEnabled() const {
  return screen_->GetService<Flame::FlameService>().ShouldShowTutorial();
}

void HomeTutorialController::OpenFlameTutorial() {
  screen_->GetService<MirelAnalyticsService>().onboarding_started(OnboardingType::Streak, "Home");
  // The flag is set before anything is visible, so it doesn't depend on the player reaching the
  // end.
  screen_->GetService<Tutorial::GameFlagsService>().CompleteFlag(FlagType::FlameTutorial);
  tutorial_->HomeInit(Tutorial::MenuTutorialType::Flame);
  // A tutorial that is broken off before this callback leaves a started event without a completed
  // one.
  tutorial_->OpenTutorial([this](const std::string&) {
    screen_->GetService<MirelAnalyticsService>().onboarding_completed(OnboardingType::Streak, "Home");
  });
}

bool HomeTutorialController::IsOpen() const { return tutorial_->IsOpen(); }

}
