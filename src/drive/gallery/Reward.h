/*
 * Declares the component that replays a reward animation, with public references that the page
 * template fills in after creating it.
 */
#pragma once
#include "drive/Drive.h"
#include "pelto/ui/Template.h"

namespace Pelto {
class DsText;
class KinoratorBase;
}

namespace Drive {

class Reward : public Component {
public:
  Ref<KinoratorBase> Word, Coin, Purse, Mission;
  Ref<DsText> Amount;

protected:
  void Started() override;

private:
  Task<> Play();

  int coins_ = 1240;
};

extern const Template<Reward> RewardTemplate;

}
