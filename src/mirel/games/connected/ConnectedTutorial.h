/*
 * Offers the tutorial pages of Connected to the rest of the game.
 */
#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Connected {

Tutorial::PuzzleOnboardingConfig ConnectedTutorials();

}
