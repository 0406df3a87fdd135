/*
 * Notes a tutorial as completed by the player, each number at most once.
 */
#include "server/handlers/Tutorials.h"

namespace Server {

void CompleteTutorial(Player& player, const CompletedTutorial& tutorial) {
  auto& completed = player.TutorialsCompleted;
  if (!std::ranges::count(completed, tutorial.OnboardingValue)) completed.push_back(tutorial.OnboardingValue);
}

}
