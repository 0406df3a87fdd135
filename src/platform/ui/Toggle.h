#pragma once
#include <functional>
#include <vector>

#include "platform/object/Signal.h"
#include "platform/ui/Selectable.h"

namespace Platform {

class Toggle;

// Of its toggles exactly one is on.
class ToggleGroup : public Component {
public:
  void Add(Toggle&);
  Toggle* Selected() const;

private:
  friend class Toggle;
  void Chosen(Toggle&);

  std::vector<Ref<Toggle>> Members;
};

// On or off.
class Toggle : public Selectable {
public:
  explicit Toggle(bool on = false) : Value(on) {}

  bool IsOn() const { return Value; }
  void Set(bool on);  // tells the listeners
  void SetSilently(bool on);

  Signal<bool /*on*/> OnValueChanged;

  void Click(const Pointer&) override;

protected:
  bool IsSelected() const override { return Value; }

private:
  friend class ToggleGroup;

  Ref<ToggleGroup> Group;
  bool Value;
};

}
