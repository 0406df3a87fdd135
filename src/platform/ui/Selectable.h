#pragma once
#include "platform/input/Pointer.h"
#include "platform/object/Component.h"

namespace Platform {

enum class SelectionState { Normal = 0, Highlighted = 1, Pressed = 2, Selected = 3, Disabled = 4 };

// The base of controls. Its SelectionState says whether the control is hovered, pressed or disabled.
class Selectable : public Component, public PointerListener {
public:
  bool Interactable() const { return interactable_; }
  void SetInteractable(bool);
  // True if the control itself is interactable and working, and no CanvasGroup locks it.
  bool IsInteractable() const;

  SelectionState State() const { return state_; }

  bool Press(const Pointer&) override;
  void Release(const Pointer&) override;
  void PointerEnters(const Pointer&) override;
  void PointerLeaves(const Pointer&) override;

protected:
  virtual void DoStateTransition(SelectionState, bool /*instant*/) {}
  virtual bool IsSelected() const { return false; }

  void UpdateState(bool instant = false);

  void Enabled() override;
  void Disabled() override;

private:
  friend class CanvasGroup;

  SelectionState CurrentState() const;

  SelectionState state_ = SelectionState::Normal;
  bool interactable_ = true, pressed_ = false, hovered_ = false;
};

}
