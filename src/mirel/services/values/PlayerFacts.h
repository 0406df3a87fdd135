#pragma once
#include "mirel/services/values/Player.h"
#include "pelto/service/BaseService.h"

namespace Mirel {

// Facts about the player for services in earlier folders, which may not use the services that know these facts.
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
