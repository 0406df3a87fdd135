/*
 * Joins the platform's button and toggle with DsControl, so that each change of state ends in
 * ShowState. DsButton keeps its own selected flag, while DsToggle passes on whether it is on.
 */
#pragma once
#include "pelto/design/DsControl.h"
#include "platform/ui/Button.h"
#include "platform/ui/Toggle.h"

namespace Pelto {

class DsButton : public Button, public DsControl {
public:
  /* DsControl is given this object while it is still being built, so Button must remain the first
     base. */
  explicit DsButton(std::string_view preset) : DsControl(*this, preset) {}

  bool IsSelected() const override { return selected_; }
  void SetSelected(bool);

protected:
  /* The second argument is ignored. */
  void DoStateTransition(SelectionState state, bool) override { ShowState(state, selected_); }
  void ShowCurrentState() override { ShowState(State(), selected_); }

private:
  bool selected_ = false;
};

class DsToggle : public Toggle, public DsControl {
public:
  explicit DsToggle(std::string_view preset) : DsControl(*this, preset) {}

protected:
  void DoStateTransition(SelectionState state, bool) override { ShowState(state, IsOn()); }
  void ShowCurrentState() override { ShowState(State(), IsOn()); }
};

}
