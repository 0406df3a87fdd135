/*
 * Gives access to the tutorial steps of the hashtag game.
 */
#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Hashtag {

Tutorial::PuzzleOnboardingConfig HashtagTutorials();

}
