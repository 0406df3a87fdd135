#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Rungle {

Tutorial::PuzzleOnboardingConfig RungleTutorials();

}
