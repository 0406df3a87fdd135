#pragma once
#include "pelto/design/DsControl.h"
#include "platform/ui/Button.h"
#include "platform/ui/Toggle.h"

namespace Pelto {

class DsButton : public Button, public DsControl {
public:
  explicit DsButton(std::string_view preset) : DsControl(*this, preset) {}

  // Of several the one that counts: a day, a tab.
  bool IsSelected() const override { return Chosen; }
  void SetSelected(bool);

protected:
  void DoStateTransition(SelectionState state, bool) override { Dress(state, Chosen); }
  void Redress() override { Dress(State(), Chosen); }

private:
  bool Chosen = false;
};

class DsToggle : public Toggle, public DsControl {
public:
  explicit DsToggle(std::string_view preset) : DsControl(*this, preset) {}

protected:
  void DoStateTransition(SelectionState state, bool) override { Dress(state, IsOn()); }
  void Redress() override { Dress(State(), IsOn()); }
};

}
