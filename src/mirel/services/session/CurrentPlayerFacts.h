/*
 * Answers questions about the player from the running services, so that code written against
 * PlayerFacts needn't know these services.
 */
#pragma once
#include "mirel/services/values/PlayerFacts.h"

namespace Mirel {

class CurrentPlayerFacts : public PlayerFacts {
public:
  using PlayerFacts::PlayerFacts;

  bool HasPlayer() const override;
  const Account::Player& Player() const override;
  bool DarkModeOn() const override;
  bool HighContrastOn() const override;
  int DaysWithoutFlame() const override;
};

}
