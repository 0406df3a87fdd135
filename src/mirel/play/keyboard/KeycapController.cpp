/*
 * Builds the node of one key and shows its states: pressed, coloured and revealed. Add places the
 * node by the key's row and face span, and the other methods then change the face, the label, the
 * pop-up and the tick. Touches aren't handled here; KeyboardController decides when a key is
 * highlighted or blinks.
 */
#include "mirel/play/keyboard/KeycapController.h"

#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Play {

namespace {

constexpr Vec2 Gap{6, 11};  // between two faces

struct Look {
  std::string_view Solid, Ink;
};

// The table is indexed by the enum's value, so its order must follow KeyColor.
const Look& LookOf(KeyColor color) {
  static constexpr Look looks[] = {
      {"key", "ink"},               // Normal
      {"key-grey", "on-key-grey"},  // Grey
      {"key-green", "on-brand"},    // Green
      {"key-yellow", "on-coin"},    // Yellow
  };
  return looks[int(color)];
}

// Anchors count from the bottom. Row 0 reaches from 2/3 to 1, and row 2 from 0 to 1/3.
Anchors AnchorsOf(const Keycap& key) {
  float rowHeight = 1.0f / Keyboard::RowCount;
  float top = 1 - rowHeight * float(key.Row);
  return {{key.Face.Left, top - rowHeight}, {key.Face.Right, top}};
}

}

KeycapController& KeycapController::Add(Builder& keyboard, const Play::Keycap& keycap) {
  bool erases = keycap.Type == KeycapType::Backspace;
  auto key = keyboard.Filling("Key-" + (keycap.IsLetter() ? keycap.Char : erases ? "Erase" : "Turn"));
  key.Here.Place.SetAnchors(AnchorsOf(keycap));
  // The face is smaller than its cell by the gap. Presses go by the Touch span instead, so the
  // gaps between keys react as well.
  key.Here.Place.SetSizeDelta(Gap * -1);
  auto& controller = key.Add<KeycapController>();
  // This is the key's own copy. Its Enabled flag changes later without affecting the Keyboard it
  // came from.
  controller.Keycap = keycap;

  auto face = key.Filling("Face");
  controller.face_ = face.Add<DsImageSolid>("key");
  if (keycap.IsLetter())
    controller.label_ = face.Letter("key", keycap.Char);
  else
    face.Pinned("Icon", {}, {34, 34}).Add<DsImage>(erases ? "erase" : "direction").SetColor("ink");
  return controller;
}

void KeycapController::AddPopUp() {
  auto popUp = Builder(Owner()).Pinned("PopUp", Anchors::At(0.5f, 1), {62, 72}, {0, 76}).Boxed("key-pop-up");
  // The pop-up lies over the keys above, so it must let touches through.
  popUp.Add<CanvasGroup>().BlocksPointer = false;
  popUp.Letter("huge", Keycap.Char).SetColor("paper");
  popUp_ = popUp.Here;
}

void KeycapController::ShowHighlight() {
  // A blink still waiting would lift the face while the finger holds it down.
  blink_.Kill();
  face_->Sink(true);
  if (!Keycap.IsLetter()) return;
  if (!popUp_) AddPopUp();
  popUp_->SetActive(true);
}

void KeycapController::HideHighlight() {
  face_->Sink(false);
  if (popUp_) popUp_->SetActive(false);
}

void KeycapController::Blink() {
  // When a key is struck again within 0.1 seconds, the earlier call is dropped and the face stays
  // down until 0.1 seconds after the last stroke.
  blink_.Kill();
  face_->Sink(true);
  blink_ = Sequence(*this).Wait(0.1f).Call([this] { face_->Sink(false); });
}

// Green has a tick and yellow is round, for those who can't tell the colours apart.
void KeycapController::SetKeyBgColor(KeyColor color) {
  auto& look = LookOf(color);
  face_->SetSolidPreset(look.Solid);
  // Special keys have an icon and no label.
  if (label_) label_->SetColor(look.Ink);

  if (color == KeyColor::Green && !tick_) {
    auto tick = Builder(face_->Owner()).Pinned("Tick", Anchors::At(1, 1), {14, 14}, {-4, -4});
    tick.Add<DsImage>("check").SetColor(look.Ink);
    tick_ = tick.Here;
  }
  if (tick_) tick_->SetActive(color == KeyColor::Green);
}

void KeycapController::PlayRevealLetterAnimation() {
  // The running punch is brought to its end first, so that the next one starts from the normal
  // size.
  reveal_.Complete();
  reveal_ = Animate(*this).PunchScale({0.35f, 0.35f}, 0.5f);
}

}
