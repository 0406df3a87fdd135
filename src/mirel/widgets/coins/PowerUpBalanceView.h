#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Coins {

// A row of pills, one for each use of a power-up. Used ones are empty, beginning at the right.
class PowerUpBalanceView : public Component {
public:
  static PowerUpBalanceView& Add(Builder&);  // the row is hidden at first

  void Show() { Owner().SetActive(true); }
  void Hide() { Owner().SetActive(false); }
  void Setup(int initialBalance, int remainingBalance);
  void RemoveLastActive();
  void Reset();

private:
  std::vector<Ref<Node>> filledMarks_;
};

}
