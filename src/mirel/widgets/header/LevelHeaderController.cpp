/*
 * Shows a player's level as a number and a bar and, if asked, sends stars to the pill; number and
 * bar change at once, without waiting for the stars.
 */
#include "mirel/widgets/header/LevelHeaderController.h"

#include "pelto/effects/GlintraUfoGenerator.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/TextController.h"
#include "wire/Level.h"

namespace Mirel {

void LevelHeaderController::SetPlayerLevel(const Wire::PlayerLevelModel& level) {
  Number->SetText(std::to_string(level.Level));
  Bar->SetValue(float(level.Progress));
}

void LevelHeaderController::AnimateOnXPChange(const Wire::PlayerLevelModel& level, bool playExpAnimation) {
  constexpr int FlyingStars = 8;
  SetPlayerLevel(level);
  if (playExpAnimation) Stars->StartUfos(FlyingStars);
}

}
