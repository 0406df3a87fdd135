#pragma once

#include "platform/object/Node.h"
#include "platform/object/Signal.h"
#include "platform/ui/Selectable.h"

namespace Platform {

class Slider : public Selectable {
public:
  // The fill ends at the handle. Both are optional.
  explicit Slider(Ref<Node> handle = {}, Ref<Node> fill = {}) : handle_(handle), fill_(fill) {}

  float Value() const { return value_; }
  float Max() const { return max_; }
  void SetValue(float);
  void SetMax(float);

  Signal<float> OnValueChanged;  // also emitted when code sets the value
  Signal<> OnPressed, OnReleased;

  bool Press(const Pointer&) override;
  void Release(const Pointer&) override;
  bool BeginDrag(const Pointer&) override { return IsInteractable(); }
  void Drag(const Pointer& pointer) override { Follow(pointer); }

protected:
  void Created() override { Show(); }

private:
  void Follow(const Pointer&);
  void Show();

  Ref<Node> handle_, fill_;
  float value_ = 0, max_ = 1;
};

}
