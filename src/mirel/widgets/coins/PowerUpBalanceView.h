#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Coins {

// Shows how many uses of a power-up are left, with a mark for each.
class PowerUpBalanceView : public Component {
public:
  static PowerUpBalanceView& Add(Builder&);  // hidden at first

  void Show() { Owner().SetActive(true); }
  void Hide() { Owner().SetActive(false); }
  void Setup(int initialBalance, int remainingBalance);
  void RemoveLastActive();
  void Reset();

private:
  std::vector<Ref<Node>> filledMarks_;
};

}
