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

// How a word game gets its letters: from the keys on the screen, with their sounds. A key of a real keyboard is a tap
// on the key with the same sign; Tab is the one that turns the direction.
//
//   scene.InputController = InputController::Add(tray);             in the template
//   InputController->Init(*this, KeyboardType::Password);           in SetUp; then subscribe
class InputController : public Component {
public:
  static InputController& Add(Builder& tray);
  ButtonController& AddEnterButton(Builder& row, Stack size);  // called by templates

  // Builds the keys for the player's language. They are off until play starts.
  void Init(IGenericSceneManager&, KeyboardType);
  void EnableKeyboard() { KeyboardController->EnableKeyboard(); }
  void DisableKeyboard() { KeyboardController->DisableKeyboard(); }
  Node& EnableKey(std::string_view letter) { return KeyboardController->EnableKey(letter); }
  Node& GetKeyObject(std::string_view letter) const { return KeyboardController->GetControllerForKey(letter).Owner(); }

  Signal<const std::string&> InputLetter;  // the letter is a capital
  bool IsTyping = false;                   // the letter comes from a real keyboard
  Signal<> EraseTile;
  bool KeyIsHeld = false;  // true while a held key repeats itself
  Signal<> ChangeWordDirection;
  Signal<int /*by*/> MoveSelection;  // the arrow keys: -1 to the left, +1 to the right

  Ref<Play::KeyboardController> KeyboardController;
  Ref<ButtonController> EnterButton, SpaceButton;  // if the game has them, the real keys press them
  bool HyphenIsSpace = false;                      // true in games where whole phrases are typed

private:
  void KeyPressed(const Keycap&);
  void OnTyped(std::string_view text);
  void OnKey(const KeyPress&);

  IGenericSceneManager* screen_ = nullptr;
};

// The place to which an arrow key leads in a word. It goes round the ends, and without a selection begins at one of
// them.
int NextPlace(std::optional<int> selected, int by, int length);

}
