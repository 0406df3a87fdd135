/*
 * Declares the source of the tutorial steps for Consensus.
 */
#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Consensus {

Tutorial::PuzzleOnboardingConfig ConsensusTutorials();

}
