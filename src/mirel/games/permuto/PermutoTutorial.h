/*
 * Gives the onboarding steps of Permuto to code outside its tutorial.
 */
#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Permuto {

Tutorial::PuzzleOnboardingConfig PermutoTutorials();

}
