#pragma once
#include <vector>

#include "platform/object/Signal.h"
#include "platform/ui/Selectable.h"

namespace Platform {

class Toggle;

// Switches its other toggles off when one is switched on.
class ToggleGroup : public Component {
public:
  void Add(Toggle&);
  Toggle* Selected() const;

private:
  friend class Toggle;
  void SwitchOffOthers(Toggle&);

  std::vector<Ref<Toggle>> members_;
};

class Toggle : public Selectable {
public:
  explicit Toggle(bool on = false) : on_(on) {}

  bool IsOn() const { return on_; }
  void Set(bool on);  // emits OnValueChanged
  void SetSilently(bool on);

  Signal<bool /*on*/> OnValueChanged;

  void Click(const Pointer&) override;

protected:
  bool IsSelected() const override { return on_; }

private:
  friend class ToggleGroup;

  Ref<ToggleGroup> group_;
  bool on_;
};

}
