#pragma once
#include "mirel/play/keyboard/KeycapController.h"
#include "platform/input/PointerAction.h"
#include "platform/object/Signal.h"

namespace Mirel::Play {

// A key is typed when the finger leaves it, so that the finger can slide to the right key. Keys are named by their
// `Char`, in capital or small letters.
class KeyboardController : public Component {
public:
  static KeyboardController& Add(Builder& tray);

  void Setup(const Keyboard&);

  void EnableKeyboard() { EnableAll(true); }
  void DisableKeyboard() { EnableAll(false); }
  Node& EnableKey(std::string_view key);

  bool ContainKey(std::string_view key) const { return FindKey(key) != nullptr; }
  KeycapController& GetControllerForKey(std::string_view key) const;
  void SetKeyBgColor(std::string_view key, KeyColor color) { GetControllerForKey(key).SetKeyBgColor(color); }
  void PlayRevealLetterAnimation(std::string_view key) { GetControllerForKey(key).PlayRevealLetterAnimation(); }

  void Tap(std::string_view key);  // does nothing if the key is missing or disabled

  Signal<const Keycap&> KeyPressed;

protected:
  void Created() override;
  void Enabled() override { touches_.Enable(Owner()); }
  void Disabled() override;

private:
  struct Finger {
    int Id = 0;
    KeycapController* Key = nullptr;
    bool Finished = false;  // the key was typed while the finger was still down
  };

  void EnableAll(bool);
  KeycapController* FindKey(std::string_view key) const;
  KeycapController* KeyUnder(const Pointer&) const;

  void Follow(const Pointer&);
  void Release(const Pointer&);
  void Forget(int fingerId);
  void FinishThoseBefore(int fingerId);
  void Finish(Finger&);

  std::string description_;
  std::vector<Ref<KeycapController>> keys_;
  std::vector<Finger> fingers_;  // in the order in which they came down
  PointerAction touches_;
};

}
