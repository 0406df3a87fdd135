#pragma once
#include "pelto/design/DsButton.h"

namespace Pelto {

// A button that is on or off.
class DsToggle : public DsButton {
public:
  using DsButton::DsButton;

  std::vector<std::function<void(bool)>> OnValueChanged;

  bool IsOn() const { return IsSelected(); }
  void SetIsOn(bool);

  void Click(const Pointer&) override;
};

}
