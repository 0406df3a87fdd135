#pragma once
#include "mirel/services/values/Player.h"
#include "pelto/service/BaseService.h"

namespace Mirel {

// What can be asked about the player without knowing the services that keep it. Those stand above most of them.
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
