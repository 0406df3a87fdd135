/*
 * Edits a line of text with a cursor, a selection, a double tap and scrolling by drag. The text is
 * held as code points, and positions count these, not bytes. Each edit changes value_ first and
 * then ends in SetSelection, which limits the range, draws the whole line again and places the
 * cursor. Pointer events move the cursor through MoveCursorTo, while EachFrame scrolls only during
 * a drag.
 */
#include "mirel/games/secretword/SecretWordKeyboardInputController.h"

#include "mirel/widgets/controls/Verbatim.h"
#include "pelto/design/DsText.h"
#include "platform/frame/Engine.h"
#include "platform/text/Culture.h"
#include "platform/text/Utf.h"
#include "platform/ui/Mask.h"
#include "platform/ui/ScrollView.h"

namespace Mirel::SecretWord {

constexpr double DoubleTapSeconds = 0.4;
// How far the text scrolls in a second, for each unit that the finger was dragged.
constexpr float ScrollSpeed = 0.24f;

SecretWordKeyboardInputController& SecretWordKeyboardInputController::In(Builder box) {
  auto& field = box.Add<SecretWordKeyboardInputController>();
  box.Add<Mask>();
  field.line_ = Play::TypedLine::In(box.Filling("Value"));
  return field;
}

void SecretWordKeyboardInputController::SetText(std::string_view text) {
  value_ = ToCultureUpper(text);
  SetSelection(value_.Count(), 0);
}

void SecretWordKeyboardInputController::AddCharacter(std::string_view letter) {
  DeleteSelection();
  auto typed = ToCodePoints(ToCultureUpper(letter));
  value_.Codes.insert(std::size_t(selectionStart_), typed);
  // The cursor moves by what was inserted, since the capital form of a letter can have more code
  // points than the letter.
  SetSelection(selectionStart_ + int(typed.size()), 0);
}

void SecretWordKeyboardInputController::BackSpacePressed() {
  // Without a selection the letter before the cursor is selected and then deleted: from cursor 3
  // it selects one letter at 2. At the start of the line nothing happens.
  if (selectionLength_ == 0 && selectionStart_ > 0) SetSelection(selectionStart_ - 1, 1);
  DeleteSelection();
}

void SecretWordKeyboardInputController::DeleteSelection() {
  value_.Codes.erase(std::size_t(selectionStart_), std::size_t(selectionLength_));
  SetSelection(selectionStart_, 0);
}

void SecretWordKeyboardInputController::SetSelection(int start, int length) {
  // The start is limited first because the length depends on it. With 5 letters, a start of 4 and
  // a length of 3 become 4 and 1.
  selectionStart_ = std::clamp(start, 0, value_.Count());
  selectionLength_ = std::clamp(length, 0, value_.Count() - selectionStart_);

  auto part = [this](int from, int count) { return Verbatim(ToUtf8(value_.Codes.substr(from, count))); };
  int end = selectionStart_ + selectionLength_;
  auto selected = part(selectionStart_, selectionLength_);
  if (!selected.empty())
    selected = fmt::format("<mark={}>{}</mark>", DsColorComponent("brand-wash").GetColor().Hex(), selected);
  line_.Text->SetText(part(0, selectionStart_) + selected + part(end, value_.Count() - end));
  // This must follow SetText, because it measures the new text. It relies on one placed character
  // for each code point.
  line_.Cursor->Place.SetAnchoredPosition({end > 0 ? line_.Text->Lines().Characters()[end - 1].Right : 0, 0});
}

void SecretWordKeyboardInputController::Focus(bool focused) {
  if (std::exchange(hasFocus_, focused) == focused) return;
  SetSelection(focused ? value_.Count() : 0, 0);
  if (!focused) line_.Text->Place().SetAnchoredPosition({0, 0});
}

bool SecretWordKeyboardInputController::Press(const Pointer& pointer) {
  MoveCursorTo(pointer);
  return true;
}

void SecretWordKeyboardInputController::Click(const Pointer&) {
  double now = Engine::Current().Time.Time();
  // The exchange returns the previous click's time while storing this one.
  if (now - std::exchange(lastClickTime_, now) < DoubleTapSeconds) SetSelection(0, value_.Count());
}

void SecretWordKeyboardInputController::MoveCursorTo(const Pointer& pointer) {
  Vec2 point = PointIn(line_.Text->Owner(), pointer) - line_.Text->Place().Area().Min();
  // The cursor goes behind each letter whose middle lies left of the pointer. With letters 10
  // wide, 16 passes the middles 5 and 15 and gives position 2.
  auto isBefore = [&](const PlacedCharacter& letter) { return (letter.Left + letter.Right) / 2 < point.X; };
  SetSelection(int(std::ranges::count_if(line_.Text->Lines().Characters(), isBefore)), 0);
}

bool SecretWordKeyboardInputController::BeginDrag(const Pointer& pointer) {
  // Only a text wider than the field may scroll. Otherwise the lower limit of the clamp in
  // EachFrame would lie above its upper limit, which std::clamp doesn't allow.
  WantFrames(TextWidth() > Place().Size().X);
  Drag(pointer);
  return true;
}

void SecretWordKeyboardInputController::Drag(const Pointer& pointer) {
  MoveCursorTo(pointer);
  Pointer pressed = pointer;
  pressed.Position = pointer.PressedAt;
  dragged_ = (PointIn(Owner(), pointer) - PointIn(Owner(), pressed)).X;
}

void SecretWordKeyboardInputController::EachFrame() {
  // The drag sets a speed, not a position: held 50 units to the right, the text moves left by 12
  // units a second.
  float left = line_.Text->Place().AnchoredPosition().X - dragged_ * ScrollSpeed * Engine::Current().Time.Delta();
  line_.Text->Place().SetAnchoredPosition({std::clamp(left, Place().Size().X - TextWidth(), 0.f), 0});
}

float SecretWordKeyboardInputController::TextWidth() const { return line_.Text->Lines().Bounds().Width; }

}
