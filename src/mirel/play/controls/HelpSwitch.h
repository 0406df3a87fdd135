#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/controls/SlidingToggle.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Play {

// A button that switches a help on and off. The switch doesn't move by itself when it is tapped.
class HelpSwitch : public ButtonController {
public:
  static HelpSwitch& Add(Builder& row, std::string name, const Words& label);

  void Show(bool on) { toggle_->Set(on); }
  void Lock();   // it still takes taps, so that the game can say why
  void Blink();  // its edge lights up five times
  void StopBlinking() { blink_.Complete(); }

private:
  Ref<SlidingToggle> toggle_;
  Ref<Node> lock_;
  Ref<CanvasGroup> edge_;
  Motion blink_;
};

}
