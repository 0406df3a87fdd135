#pragma once
#include "platform/input/Pointer.h"
#include "platform/object/Component.h"

namespace Platform {

enum class SelectionState { Normal = 0, Highlighted = 1, Pressed = 2, Selected = 3, Disabled = 4 };

// Something that people can use, and that shows what they are about to do with it.
class Selectable : public Component, public PointerListener {
public:
  bool Interactable() const { return CanBeUsed; }
  void SetInteractable(bool);
  // Also as the groups around it say.
  bool IsInteractable() const;

  SelectionState State() const { return Now; }

  bool Press(const Pointer&) override;
  void Release(const Pointer&) override;
  void PointerEnters(const Pointer&) override;
  void PointerLeaves(const Pointer&) override;

protected:
  // Whoever gives it a look listens here.
  virtual void DoStateTransition(SelectionState, bool /*instant*/) {}
  virtual bool IsSelected() const { return false; }

  void UpdateState(bool instant = false);

  void Enabled() override;
  void Disabled() override;

private:
  SelectionState CurrentState() const;

  SelectionState Now = SelectionState::Normal;
  bool CanBeUsed = true, Held = false, Hovered = false;
};

}
