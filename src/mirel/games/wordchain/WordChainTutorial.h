/*
 * Gives access to the tutorial steps without exposing the picture functions.
 */
#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::WordChain {

Tutorial::PuzzleOnboardingConfig WordChainTutorials();

}
