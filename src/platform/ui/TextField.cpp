#include "platform/ui/TextField.h"

#include <SDL.h>

#include "platform/device/Clipboard.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/object/Guarded.h"
#include "platform/text/Utf.h"
#include "platform/ui/ScrollView.h"

namespace Platform {

namespace {

// Returns the position before a character, or after the last one, relative to the middle of the label's left edge.
Vec2 CaretPosition(std::span<const PlacedCharacter> letters, std::size_t index, float labelHeight, float caretHeight) {
  float middle = labelHeight / 2;
  if (letters.empty()) return {0, middle - caretHeight / 2};
  if (index < letters.size()) return {letters[index].Left, letters[index].Box.Center().Y - middle};

  auto& last = letters.back();
  float y = last.Box.Center().Y - middle;
  float lineHeight = last.Box.Max().Y - last.Box.Y;
  return last.Letter == U'\n' ? Vec2{0, y - lineHeight} : Vec2{last.Right, y};
}

constexpr double BlinkSeconds = 0.5;

}

TextField::TextField(Label& text, Ref<Label> hint, Ref<Node> caret, Ref<Node> selection)
    : label_(text), hint_(hint), caret_(caret), selection_(selection) {}

std::string TextField::Text() const { return ToUtf8(text_); }

void TextField::SetText(std::string_view text) {
  auto letters = ToCodePoints(text);
  if (CharacterLimit > 0 && letters.size() > std::size_t(CharacterLimit)) letters.resize(std::size_t(CharacterLimit));
  auto end = letters.size();
  Change(std::move(letters), end);
}

void TextField::Created() {
  // Tags in the player's text are shown as text.
  auto style = label_->Style();
  style.ReadTags = false;
  style.Wrap = MultiLine;
  label_->SetStyle(style);
  restPosition_ = label_->Place().AnchoredPosition();
  Show();
}

void TextField::Select() {
  if (IsInteractable()) Engine::Current().Input.SetFocus(*this);
}

void TextField::Click(const Pointer& pointer) {
  Select();
  allSelected_ = false;
  Vec2 inText = PointIn(label_->Owner(), pointer) - label_->Place().Area().Min();
  if (text_.empty()) return;

  auto near = label_->Lines().CharacterNear(inText);
  auto& letter = label_->Lines().Characters()[std::size_t(near)];
  caretIndex_ = std::size_t(near) + (inText.X > (letter.Left + letter.Right) / 2 ? 1 : 0);
  Show();
}

void TextField::Focused() {
  hasFocus_ = true;
  UpdateState();
  SDL_StartTextInput();
  Run(Blink());
  OnSelected.Emit();
}

void TextField::Unfocused() {
  hasFocus_ = allSelected_ = false;
  focusLosses_++;
  // Only a keyboard on the screen is closed. KeyboardShortcuts still needs the text of a physical one.
  if (SDL_HasScreenKeyboardSupport()) SDL_StopTextInput();
  UpdateState();
  Show();
}

void TextField::Disabled() {
  Selectable::Disabled();
  if (hasFocus_ && Engine::Exists()) Engine::Current().Input.SetFocus({});
}

Task<> TextField::Blink() {
  for (int losses = focusLosses_; losses == focusLosses_;) {
    Show();
    co_await RealSeconds(BlinkSeconds);
    if (losses == focusLosses_ && caret_) caret_->SetActive(false);
    co_await RealSeconds(BlinkSeconds);
  }
}

void TextField::Typed(std::string_view text) {
  auto added = ToCodePoints(text);
  if (!MultiLine) std::erase_if(added, [](char32_t letter) { return letter == '\n' || letter == '\r'; });
  auto letters = allSelected_ ? std::u32string() : text_;
  auto place = allSelected_ ? 0 : caretIndex_;
  if (CharacterLimit > 0) {
    auto room = std::size_t(CharacterLimit) - std::min(letters.size(), std::size_t(CharacterLimit));
    if (added.size() > room) added.resize(room);
  }
  letters.insert(place, added);
  Change(std::move(letters), place + added.size());
}

bool TextField::KeyPressed(const KeyPress& key) {
  auto letters = text_;
  switch (key.Which) {
    case Key::Left: MoveCaret(-1); return true;
    case Key::Right: MoveCaret(1); return true;
    case Key::Home: MoveCaret(-std::ptrdiff_t(caretIndex_)); return true;
    case Key::End: MoveCaret(std::ptrdiff_t(text_.size() - caretIndex_)); return true;
    case Key::Backspace:
    case Key::Delete:
      if (allSelected_)
        Change({}, 0);
      else if (key.Which == Key::Backspace && caretIndex_ > 0)
        Change(letters.erase(caretIndex_ - 1, 1), caretIndex_ - 1);
      else if (key.Which == Key::Delete && caretIndex_ < text_.size())
        Change(letters.erase(caretIndex_, 1), caretIndex_);
      return true;
    case Key::Enter:
      if (MultiLine)
        Typed("\n");
      else
        OnSubmitted.Emit();
      return MultiLine;  // returning false lets Enter also press the window's main button
    case Key::A:
      if (!key.Control) return false;
      allSelected_ = !text_.empty();
      Show();
      return true;
    case Key::C:
    case Key::X:
      if (!key.Control) return false;
      if (!allSelected_) return true;
      Clipboard::Copy(Text());
      if (key.Which == Key::X) Change({}, 0);
      return true;
    case Key::V:
      if (!key.Control) return false;
      Typed(Clipboard::Text());
      return true;
    default: return false;
  }
}

void TextField::MoveCaret(std::ptrdiff_t by) {
  allSelected_ = false;
  caretIndex_ =
      std::size_t(std::clamp(std::ptrdiff_t(caretIndex_) + by, std::ptrdiff_t(0), std::ptrdiff_t(text_.size())));
  Show();
}

void TextField::Change(std::u32string text, std::size_t caret) {
  bool same = text == text_;
  text_ = std::move(text);
  caretIndex_ = caret;
  allSelected_ = false;
  Show();
  if (same) return;
  OnTextChanged.Emit(Text());
}

void TextField::Show() {
  if (!label_) return;
  label_->SetText(Text());
  if (hint_) hint_->Owner().SetActive(text_.empty());
  ShowSelection();
  if (!caret_) return;

  caret_->SetActive(hasFocus_);
  auto [x, y] =
      CaretPosition(label_->Lines().Characters(), caretIndex_, label_->Place().Size().Y, caret_->Place.Size().Y);
  caret_->Place.SetAnchoredPosition({x, MultiLine ? y : caret_->Place.AnchoredPosition().Y});

  // A long text is moved so that the caret is visible. Before the first layout the field has no width yet.
  float width = label_->Place().Size().X;
  float hidden = MultiLine || width <= 0 ? 0 : std::max(0.0f, x - width);
  label_->Place().SetAnchoredPosition(restPosition_ - Vec2{hidden, 0});
}

void TextField::ShowSelection() {
  if (!selection_) return;
  selection_->SetActive(allSelected_);
  if (!allSelected_) return;
  if (MultiLine) return selection_->Place.Fill(8);
  float width = std::min(label_->Lines().Characters().back().Right, label_->Place().Size().X);
  selection_->Place.SetSizeDelta({width, selection_->Place.SizeDelta().Y});
}

}
