#pragma once
#include "server/store/Player.h"

namespace Server {

struct CompletedTutorial {
  int OnboardingValue = 0;  // its number
};
BOOST_DESCRIBE_STRUCT(CompletedTutorial, (), (OnboardingValue))

// The configuration tells the game which ones the player has seen.
void CompleteTutorial(Player&, const CompletedTutorial&);

}
