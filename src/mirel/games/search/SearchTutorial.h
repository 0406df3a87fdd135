/*
 * Offers the tutorial steps of the search game, regular and hard.
 */
#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Search {

Tutorial::PuzzleOnboardingConfig SearchTutorials();

}
