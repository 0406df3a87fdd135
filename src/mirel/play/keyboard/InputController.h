#pragma once
#include <optional>
#include "mirel/play/keyboard/KeyboardController.h"

namespace Platform {
struct KeyPress;
}

namespace Mirel {
class ButtonController;
class IGenericSceneManager;
}

namespace Mirel::Play {

// Provides the letters from the keys on the screen and from a real keyboard, which presses the keys with the same
// signs. A scene calls Add in its template and Init in SetUp.
class InputController : public Component {
public:
  static InputController& Add(Builder& tray);
  ButtonController& AddEnterButton(Builder& row, Stack size);

  // The keys are disabled until play starts.
  void Init(IGenericSceneManager&, KeyboardType);
  void EnableKeyboard() { KeyboardController->EnableKeyboard(); }
  void DisableKeyboard() { KeyboardController->DisableKeyboard(); }
  Node& EnableKey(std::string_view letter) { return KeyboardController->EnableKey(letter); }
  Node& GetKeyObject(std::string_view letter) const { return KeyboardController->GetControllerForKey(letter).Owner(); }

  Signal<const std::string&> InputLetter;  // a capital
  bool IsTyping = false;                   // the letter comes from a real keyboard
  Signal<> EraseTile;
  bool KeyIsHeld = false;  // true while a held key repeats itself
  Signal<> ChangeWordDirection;
  Signal<int /*by*/> MoveSelection;  // -1 to the left, +1 to the right

  Ref<Play::KeyboardController> KeyboardController;
  Ref<ButtonController> EnterButton, SpaceButton;  // the real keys press them too; null if the game lacks them
  bool HyphenIsSpace = false;                      // for games in which whole phrases are typed

private:
  void KeyPressed(const Keycap&);
  void OnTyped(std::string_view text);
  void OnKey(const KeyPress&);

  IGenericSceneManager* screen_ = nullptr;
};

// Returns the place to which an arrow key leads in a word. The first place follows the last.
int NextPlace(std::optional<int> selected, int by, int length);

}
