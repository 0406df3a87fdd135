#pragma once
#include "mirel/play/keyboard/Keyboard.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Play {

// What a game knows of a letter: Grey is ruled out, Green is in its place, Yellow belongs elsewhere.
enum class KeyColor { Normal, Grey, Green, Yellow };

// One key on the screen. Scripts find it as "Key-A", "Key-Erase" or "Key-Turn".
class KeycapController : public Component {
public:
  static KeycapController& Add(Builder& keyboard, const Play::Keycap&);

  // The key sinks, and a letter is repeated above the finger that hides it.
  void ShowHighlight();
  void HideHighlight();
  void Blink();  // sinks for a moment: its twin on a real keyboard was pressed

  void SetKeyBgColor(KeyColor);
  void PlayRevealLetterAnimation();

  Play::Keycap Keycap;

private:
  void AddPopUp();

  Ref<DsImageSolid> face_;
  Ref<DsText> label_;
  Ref<Node> popUp_, tick_;  // both are made when they are first needed
  Motion blink_, reveal_;
};

}
