/*
 * Builds one letter tile and shows its state through colours, a tick, a cursor bar or a dot.
 * SetState stores a state and paints it, while Paint alone changes only the looks. Motions that
 * start here share move_, and each method completes the earlier one first, so that two never pull
 * at the same face or letter.
 */
#include "mirel/games/password/PasswordTileController.h"

#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Password {

namespace {

constexpr float Beat = 0.2f;

struct Look {
  std::string_view Solid, Ink;
};

// The enum value is the index, so the rows must keep the order of TileState, and a new state needs
// a row here. Selected has value 4 and reads the fifth row.
const Look& LookOf(TileState state) {
  static constexpr Look looks[] = {
      {"password-absent", "on-password-slot"},    // DoesNotExist
      {"password-elsewhere", "on-coin"},          // WrongPlace
      {"password-right", "on-brand"},             // Correct
      {"password-open", "on-password-open"},      // Normal
      {"password-selected", "on-password-open"},  // Selected
      {"password-waiting", "on-password-slot"},   // Waiting
      {"password-invalid", "bad"},                // Invalid
  };
  return looks[int(state)];
}

}

PasswordTileController& PasswordTileController::In(Builder tile) {
  auto& controller = tile.Add<PasswordTileController>();
  auto face = tile.Filling("Face");
  controller.face_ = face.Add<DsImageSolid>("password-waiting");
  controller.letter_ = face.Filling("Inner", 1).Letter("password-letter", "");
  controller.cursor_ =
      face.Pinned("Cursor", Anchors::At(0.5f, 0), {36, 5}, {0, 14}).Boxed("dot", "on-password-open").Here;
  controller.dot_ = face.Pinned("Dot", {}, {17, 17}).Boxed("dot", "password-bar").Here;

  auto tick = face.Pinned("Tick", Anchors::At(1, 1), {20, 20}, {-6, -6});
  tick.Add<DsImage>("check").SetColor("on-brand");
  controller.tick_ = tick.Here;
  // Paint is enough here, because state_ already starts as Waiting.
  controller.Paint(TileState::Waiting);
  return controller;
}

void PasswordTileController::SetLetter(const std::string& capital) { letter_->SetText(capital); }

void PasswordTileController::SetState(TileState state) {
  state_ = state;
  Paint(state);
}

void PasswordTileController::Paint(TileState state) {
  face_->SetDesign({.Solid = LookOf(state).Solid});
  letter_->SetColor(LookOf(state).Ink);
  tick_->SetActive(state == TileState::Correct);
  cursor_->SetActive(state == TileState::Selected);
  dot_->SetActive(state == TileState::Waiting);
}

void PasswordTileController::Pop() {
  move_.Complete();
  letter_->Place().SetScale(0.6f);
  move_ = Animate(letter_).Scale(1, 0.15f).With(Ease::OutBack);
}

// Leaves state_ alone, so that the last call can paint the stored state again. The final offset of
// 0 brings the face back to its place; five moves of 0.06 s make 0.3 s.
void PasswordTileController::SetInvalidState() {
  move_.Complete();
  Paint(TileState::Invalid);
  Sequence shake(*this);
  for (float x : {-9.f, 9.f, -9.f, 9.f, 0.f}) shake.Append(Animate(face_).AnchoredX(x, 0.06f));
  move_ = shake.Call([this] { Paint(state_); }).With(Ease::OutSine);
}

// The state changes only after the wait, so state_ holds the old value until then: 0.6 s for
// column 3.
Motion PasswordTileController::SetStateAndAnimate(TileState state, int column) {
  move_.Complete();
  move_ = Sequence(*this)
              .Wait(Beat * float(column))
              .Call([this, state] { SetState(state); })
              .Append(Animate(face_).PunchScale({0.1f, 0.1f}, Beat));
  return move_;
}

// For column 2 the wait takes 0.4 s and the jump up and down another 0.4 s.
Motion PasswordTileController::PlayCompleteAnimation(int column) {
  move_.Complete();
  move_ = Sequence(*this)
              .Wait(Beat * float(column))
              .Call([this] { SetState(TileState::Correct); })
              .Append(Animate(face_).AnchoredY(18, Beat))
              .Append(Animate(face_).AnchoredY(0, Beat).With(Ease::InQuad));
  return move_;
}

}
