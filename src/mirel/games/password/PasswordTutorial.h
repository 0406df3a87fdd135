/*
 * Declares the source of Password's regular and hard tutorial steps.
 */
#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Password {

Tutorial::PuzzleOnboardingConfig PasswordTutorials();

}
