#pragma once
#include <functional>
#include <vector>

#include "platform/object/Node.h"
#include "platform/object/Signal.h"
#include "platform/ui/Selectable.h"

namespace Platform {

// A value that is set by moving a handle along a bar.
class Slider : public Selectable {
public:
  // The fill ends where the handle stands. Each may be missing.
  explicit Slider(Ref<Node> handle = {}, Ref<Node> fill = {}) : handle_(handle), fill_(fill) {}

  float Value() const { return value_; }
  float Max() const { return max_; }
  void SetValue(float);
  void SetMax(float);

  Signal<float> OnValueChanged;  // also when set by code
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
