#pragma once
#include "platform/object/Drawable.h"

namespace Platform {

// Fades its node and everything below it, and can lock them against input.
class CanvasGroup : public Drawable {
public:
  float Alpha() const { return alpha_; }
  void SetAlpha(float);

  // While this is false, the controls below are disabled and look disabled.
  bool Interactable() const { return interactable_; }
  void SetInteractable(bool);

  bool BlocksPointer = true;  // if false, presses go through to what lies behind
  bool IgnoreParentGroups = false;

  void Open(Drawing&) override;

  // The product of the alphas of the groups on this node and its ancestors.
  static float Above(const Node&);
  static bool CanInteract(const Node&);

protected:
  void Enabled() override;
  void Disabled() override;

private:
  void UpdateControls();

  float alpha_ = 1;
  bool interactable_ = true;
};

}
