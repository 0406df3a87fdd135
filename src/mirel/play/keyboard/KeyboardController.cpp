/*
 * Turns touches and taps of real keys into KeyPressed. Each finger on the keyboard has an entry in
 * fingers_, which follows it from key to key and moves the highlight along. Lifting the finger, or
 * a later finger moving or being lifted over a key, finishes the entry and types its key. A finger
 * that leaves the keyboard is forgotten and types nothing.
 */
#include "mirel/play/keyboard/KeyboardController.h"

#include "platform/input/HitTest.h"
#include "platform/text/Culture.h"
#include "platform/ui/ScrollView.h"

namespace Mirel::Play {

KeyboardController& KeyboardController::Add(Builder& tray) {
  return tray.Child("Keyboard", {.Height = 74 * Keyboard::RowCount}).Boxed("clear").Add<KeyboardController>();
}

void KeyboardController::Created() {
  touches_.Started = [this](const Pointer& pointer) { Follow(pointer); };
  touches_.Moved = [this](const Pointer& pointer) {
    Follow(pointer);
    if (KeyUnder(pointer)) FinishThoseBefore(pointer.Id);
  };
  touches_.Released = [this](const Pointer& pointer) { Release(pointer); };
  touches_.Aborted = [this](const Pointer& pointer) { Forget(pointer.Id); };
}

void KeyboardController::Disabled() {
  touches_.Disable();
  fingers_.clear();
}

// Call it once, as the keys are added to those already there.
void KeyboardController::Setup(const Keyboard& keyboard) {
  description_ = keyboard.ToString();
  Builder area(Owner());
  for (auto& key : keyboard.Keys) keys_.emplace_back(KeycapController::Add(area, key));
}

// This covers the special keys too, and overrides what EnableKey did for a single key.
void KeyboardController::EnableAll(bool enabled) {
  for (auto& key : keys_) key->Keycap.Enabled = enabled;
}

Node& KeyboardController::EnableKey(std::string_view key) {
  auto& controller = GetControllerForKey(key);
  controller.Keycap.Enabled = true;
  return controller.Owner();
}

KeycapController* KeyboardController::FindKey(std::string_view key) const {
  auto found = std::ranges::find(keys_, ToCultureUpper(key), [](auto& each) { return each->Keycap.Char; });
  return found == keys_.end() ? nullptr : found->Get();
}

KeycapController& KeyboardController::GetControllerForKey(std::string_view key) const {
  if (auto* controller = FindKey(key)) return *controller;
  throw std::logic_error(fmt::format("Can't find key with letter {} in the {}", key, description_));
}

// Emits the same signal as a touch, so listeners needn't tell the two apart.
void KeyboardController::Tap(std::string_view key) {
  auto* controller = FindKey(key);
  if (!controller || !controller->Keycap.Enabled) return;
  controller->Blink();
  KeyPressed.Emit(controller->Keycap);
}

KeycapController* KeyboardController::KeyUnder(const Pointer& pointer) const {
  if (pointer.Device == PointerDevice::Pen || !Contains(Owner(), pointer.Position)) return nullptr;
  Vec2 point = PointIn(Owner(), pointer) - Place().Area().Min(), size = Place().Size();
  float x = point.X / size.X;
  // Y grows upwards while rows count from the top. At 40% of the height this gives int(0.6 * 3) =
  // 1, the middle row. The very bottom would give 3, hence the limit.
  int row = std::min(int((1 - point.Y / size.Y) * Keyboard::RowCount), Keyboard::RowCount - 1);
  for (auto& controller : keys_) {
    auto& key = controller->Keycap;
    // Neighbours share a border, and there the earlier key in the list wins.
    if (key.Enabled && key.Row == row && key.Touch.Left <= x && x <= key.Touch.Right) return controller.Get();
  }
  return nullptr;
}

void KeyboardController::Follow(const Pointer& pointer) {
  if (!Contains(Owner(), pointer.Position)) return Forget(pointer.Id);
  auto finger = std::ranges::find(fingers_, pointer.Id, &Finger::Id);
  // New fingers go to the end, which keeps the list in order of arrival. One that left and came
  // back counts as new.
  if (finger == fingers_.end()) finger = fingers_.insert(finger, {.Id = pointer.Id});

  auto* key = KeyUnder(pointer);
  // A finished finger highlights and types nothing more until it is lifted or leaves the keyboard.
  if (finger->Finished || key == finger->Key) return;
  if (finger->Key) finger->Key->HideHighlight();
  finger->Key = key;
  if (key) key->ShowHighlight();
}

void KeyboardController::Release(const Pointer& pointer) {
  // The last position may be on another key or outside. Outside, Follow drops the entry, so the
  // search below finds nothing and no key is typed.
  Follow(pointer);
  if (KeyUnder(pointer)) FinishThoseBefore(pointer.Id);
  auto finger = std::ranges::find(fingers_, pointer.Id, &Finger::Id);
  if (finger != fingers_.end()) Finish(*finger);
  Forget(pointer.Id);
}

void KeyboardController::Forget(int fingerId) {
  auto finger = std::ranges::find(fingers_, fingerId, &Finger::Id);
  if (finger == fingers_.end()) return;
  if (finger->Key) finger->Key->HideHighlight();
  fingers_.erase(finger);
}

// Letters are typed in the order in which the fingers came down, even if a later one is lifted first.
void KeyboardController::FinishThoseBefore(int fingerId) {
  // With A held first and B second, lifting B types A and then B. An unknown id would finish all
  // fingers, so callers check KeyUnder first: where it finds a key, Follow has kept the entry. The
  // index stays usable if a listener changes the list.
  for (std::size_t i = 0; i < fingers_.size() && fingers_[i].Id != fingerId; i++) Finish(fingers_[i]);
}

void KeyboardController::Finish(Finger& finger) {
  finger.Finished = true;
  // The key is taken out before the signal, so a second call for this finger types nothing.
  auto* key = std::exchange(finger.Key, nullptr);
  if (!key) return;
  key->HideHighlight();
  // The key may have been disabled since the finger reached it, for example by the letter typed
  // just before.
  if (key->Keycap.Enabled) KeyPressed.Emit(key->Keycap);
}

}
