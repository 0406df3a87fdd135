#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/controls/SlidingToggle.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Play {

// The switch doesn't move by itself when it is pressed.
class HelpSwitch : public ButtonController {
public:
  static HelpSwitch& Add(Builder& row, std::string name, const Words& label);

  void Show(bool on) { toggle_->Set(on); }
  void Lock();  // it can still be pressed, so that the game can explain why it is locked
  void Blink();
  void StopBlinking() { blink_.Complete(); }

private:
  Ref<SlidingToggle> toggle_;
  Ref<Node> lock_;
  Ref<CanvasGroup> edge_;
  Motion blink_;
};

}
