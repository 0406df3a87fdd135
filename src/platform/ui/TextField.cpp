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

constexpr double BlinkSeconds = 0.5;

}

TextField::TextField(Label& text, Ref<Label> hint, Ref<Node> caret) : Writes(text), Hint(hint), Caret(caret) {}

std::string TextField::Text() const { return ToUtf8(Letters); }

void TextField::SetText(std::string_view text) {
  auto letters = ToCodePoints(text);
  if (CharacterLimit > 0 && letters.size() > std::size_t(CharacterLimit)) letters.resize(std::size_t(CharacterLimit));
  auto end = letters.size();
  Change(std::move(letters), end);
}

void TextField::Created() {
  // Players' texts are shown as they stand.
  auto style = Writes->Style();
  style.ReadTags = false;
  style.Wrap = MultiLine;
  Writes->SetStyle(style);
  Rest = Writes->Place().AnchoredPosition();
  Show();
}

void TextField::Select() {
  if (IsInteractable()) Engine::Current().Input.SetFocus(*this);
}

void TextField::Click(const Pointer& pointer) {
  Select();
  Vec2 inText = PointIn(Writes->Owner(), pointer) - Writes->Place().Area().Min();
  if (Letters.empty()) return;

  auto near = Writes->Lines().CharacterNear(inText);
  auto& letter = Writes->Lines().Characters()[std::size_t(near)];
  At = std::size_t(near) + (inText.X > (letter.Left + letter.Right) / 2 ? 1 : 0);
  Show();
}

void TextField::Focused() {
  Typing = true;
  UpdateState();
  SDL_StartTextInput();
  Run(Blink());
  OnSelected.Emit();
}

void TextField::Unfocused() {
  Typing = false;
  Turn++;
  SDL_StopTextInput();
  UpdateState();
  Show();
}

void TextField::Disabled() {
  Selectable::Disabled();
  if (Typing && Engine::Exists()) Engine::Current().Input.SetFocus({});
}

Task<> TextField::Blink() {
  for (int turn = Turn; turn == Turn;) {
    Show();
    co_await RealSeconds(BlinkSeconds);
    if (turn == Turn && Caret) Caret->SetActive(false);
    co_await RealSeconds(BlinkSeconds);
  }
}

void TextField::Typed(std::string_view text) {
  auto added = ToCodePoints(text);
  if (!MultiLine) std::erase_if(added, [](char32_t letter) { return letter == '\n' || letter == '\r'; });
  if (CharacterLimit > 0) {
    auto room = std::size_t(CharacterLimit) - std::min(Letters.size(), std::size_t(CharacterLimit));
    if (added.size() > room) added.resize(room);
  }
  auto letters = Letters;
  letters.insert(At, added);
  Change(std::move(letters), At + added.size());
}

bool TextField::KeyPressed(const KeyPress& key) {
  auto letters = Letters;
  switch (key.Which) {
    case Key::Left: return MoveCaret(-1), true;
    case Key::Right: return MoveCaret(1), true;
    case Key::Home: return MoveCaret(-std::ptrdiff_t(At)), true;
    case Key::End: return MoveCaret(std::ptrdiff_t(Letters.size() - At)), true;
    case Key::Backspace:
      if (At > 0) Change(letters.erase(At - 1, 1), At - 1);
      return true;
    case Key::Delete:
      if (At < Letters.size()) Change(letters.erase(At, 1), At);
      return true;
    case Key::Enter:
      if (MultiLine) return Typed("\n"), true;
      OnSubmitted.Emit();
      return true;
    case Key::V:
      if (!key.Control) return false;
      return Typed(Clipboard::Text()), true;
    default: return false;
  }
}

void TextField::MoveCaret(std::ptrdiff_t by) {
  At = std::size_t(std::clamp(std::ptrdiff_t(At) + by, std::ptrdiff_t(0), std::ptrdiff_t(Letters.size())));
  Show();
}

void TextField::Change(std::u32string text, std::size_t caret) {
  bool same = text == Letters;
  Letters = std::move(text);
  At = caret;
  Show();
  if (same) return;
  OnTextChanged.Emit(Text());
}

void TextField::Show() {
  if (!Writes) return;
  Writes->SetText(Text());
  if (Hint) Hint->Owner().SetActive(Letters.empty());
  if (!Caret) return;

  Caret->SetActive(Typing);
  auto letters = Writes->Lines().Characters();
  float x = letters.empty() ? 0 : At < letters.size() ? letters[At].Left : letters.back().Right;
  Caret->Place.SetAnchoredPosition({x, Caret->Place.AnchoredPosition().Y});

  // A long text moves so that the caret stays in sight.
  float hidden = MultiLine ? 0 : std::max(0.0f, x - Writes->Place().Size().X);
  Writes->Place().SetAnchoredPosition(Rest - Vec2{hidden, 0});
}

}
