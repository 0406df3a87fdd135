#pragma once
#include "mirel/services/values/Player.h"
#include "pelto/service/BaseService.h"

namespace Mirel {

// Facts about the player, for services that may not use the ones that keep them: those are in folders that come later.
class PlayerFacts : public BaseService {
public:
  using BaseService::BaseService;

  virtual bool HasPlayer() const = 0;
  virtual const Account::Player& Player() const = 0;
  virtual bool DarkModeOn() const = 0;
  virtual bool HighContrastOn() const = 0;
  virtual int DaysWithoutFlame() const = 0;
};

}
