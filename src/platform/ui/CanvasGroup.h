#pragma once
#include "platform/object/Drawable.h"

namespace Platform {

// Fades a node with all below it, and can take them out of the reach of the pointer.
class CanvasGroup : public Drawable {
public:
  float Alpha() const { return Value; }
  void SetAlpha(float);

  bool Interactable = true;   // buttons below can be used
  bool BlocksPointer = true;  // what lies behind is out of reach
  bool IgnoreParentGroups = false;

  void Open(Drawing&) override;

  // What all groups from this node upwards leave of it.
  static float Above(const Node&);
  static bool CanInteract(const Node&);

private:
  float Value = 1;
};

}
