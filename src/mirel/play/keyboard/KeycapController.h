#pragma once
#include "mirel/play/keyboard/Keyboard.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Play {

// Grey letters are ruled out, green ones are in their place, and yellow ones belong elsewhere.
enum class KeyColor { Normal, Grey, Green, Yellow };

// The node of a key is named "Key-A", "Key-Erase" or "Key-Turn", for example.
class KeycapController : public Component {
public:
  static KeycapController& Add(Builder& keyboard, const Play::Keycap&);

  // Repeats a letter above the finger that hides it.
  void ShowHighlight();
  void HideHighlight();
  void Blink();  // the same key of a real keyboard was pressed

  void SetKeyBgColor(KeyColor);
  void PlayRevealLetterAnimation();

  Play::Keycap Keycap;

private:
  void AddPopUp();

  Ref<DsImageSolid> face_;
  Ref<DsText> label_;
  Ref<Node> popUp_, tick_;  // created when they are first needed
  Motion blink_, reveal_;
};

}
