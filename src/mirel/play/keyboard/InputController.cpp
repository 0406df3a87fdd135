/*
 * Joins the on-screen keyboard and the real one into one stream of game input. Real letters,
 * Backspace and Tab tap the on-screen keys, whose presses arrive in KeyPressed, which plays a
 * sound and emits the matching signal. Enter and space press buttons instead, and the arrows emit
 * MoveSelection directly. Add builds the parts, and Init must follow to set the layout and connect
 * the keys.
 */
#include "mirel/play/keyboard/InputController.h"

#include "mirel/play/controls/Audio.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "pelto/text/TextKeys.h"
#include "platform/input/HitTest.h"
#include "platform/input/KeyboardShortcuts.h"
#include "platform/text/Letters.h"
#include "platform/text/Spelling.h"
#include "platform/text/Utf.h"

namespace Mirel::Play {

// A disabled button is pressed too, because inputs that still wait may enable it.
static void Press(const Ref<ButtonController>& button) {
  // The button may not exist in this game, or something may cover it; then nothing happens.
  if (button && button->Working() && CanReach(button->Owner())) button->ForceClick();
}

InputController& InputController::Add(Builder& tray) {
  auto& keyboard = Play::KeyboardController::Add(tray);
  auto& input = keyboard.Owner().Add<InputController>();
  input.KeyboardController = keyboard;

  auto& realKeys = keyboard.Owner().Add<KeyboardShortcuts>();
  realKeys.OnTyped.Subscribe(input, [&input](std::string_view text) { input.OnTyped(text); });
  realKeys.OnKey.Subscribe(input, [&input](const KeyPress& key) { input.OnKey(key); });
  return input;
}

ButtonController& InputController::AddEnterButton(Builder& row, Stack size) {
  // The caller decides the size, but spacing and stretching are fixed here.
  size.Spacing = 8;
  size.Stretch = false;
  auto face = row.Pressable("Primary", size, Axis::Horizontal);
  face.Text("button", TextKey::password_enter_button);
  face.Icon("enter", 26);
  EnterButton = Clickable("Enter", face.Control());
  return *EnterButton;
}

void InputController::Init(IGenericSceneManager& screen, KeyboardType type) {
  screen_ = &screen;
  auto& locale = screen.GetService<Locale::LocaleService>().Locale();
  KeyboardController->Setup(Keyboard(locale.Language.Code, locale.Country ? locale.Country->Code : "", type));
  KeyboardController->KeyPressed.Subscribe(*this, [this](const Keycap& key) { KeyPressed(key); });
  DisableKeyboard();
}

void InputController::KeyPressed(const Keycap& key) {
  switch (key.Type) {
    case KeycapType::Default: PlaySfx(*screen_, Audio::KeyboardType); return InputLetter.Emit(key.Char);
    case KeycapType::Backspace: PlaySfx(*screen_, Audio::Erase); return EraseTile.Emit();
    case KeycapType::ChangeCifraOrientation: PlaySfx(*screen_, Audio::Turn); return ChangeWordDirection.Emit();
  }
}

// A letter with an accent presses the key that stands for it.
void InputController::OnTyped(std::string_view text) {
  // Typing before Init is ignored, since there is no screen to take the language from.
  if (!screen_) return;
  // Set only while the keys are tapped, so that handlers called from here can tell typing from
  // touches.
  IsTyping = true;
  Spelling spelling(screen_->GetService<Locale::LocaleService>().Locale().Language.Code);
  for (char32_t sign : spelling.Typed(text)) {
    // A hyphen counts as a space only if the game asks for it.
    if (sign == U' ' || (sign == U'-' && HyphenIsSpace)) Press(SpaceButton);
    if (IsLetter(sign)) KeyboardController->Tap(ToUtf8(sign));
  }
  IsTyping = false;
}

void InputController::OnKey(const KeyPress& key) {
  // Holds during the handlers below and is cleared after them, so they can tell a repeat from a
  // fresh press.
  KeyIsHeld = key.Repeats;
  if (key.Which == Key::Backspace) KeyboardController->Tap("\b");
  if (key.Which == Key::Tab) KeyboardController->Tap("\t");
  if (key.Which == Key::Enter) Press(EnterButton);
  if (key.Which == Key::Left) MoveSelection.Emit(-1);
  if (key.Which == Key::Right) MoveSelection.Emit(+1);
  KeyIsHeld = false;
}

int NextPlace(std::optional<int> selected, int by, int length) {
  // With nothing selected, the start lies just outside the end that the step comes from.
  int from = selected.value_or(by > 0 ? -1 : length);
  // For a length of 5, +1 goes from none to 0 and from 4 to 0, while -1 goes from none to 4 and
  // from 0 to 4. Adding the length keeps the remainder from being negative for steps back of up to
  // one length. The length must not be 0.
  return (from + by + length) % length;
}

}
