#pragma once
#include <functional>
#include <string>
#include <vector>

#include "platform/input/Keys.h"
#include "platform/object/Signal.h"
#include "platform/ui/Label.h"
#include "platform/ui/Selectable.h"

namespace Platform {

// Takes what people type. It writes into a label of its own and shows another one while it is empty.
class TextField : public Selectable, public KeyListener {
public:
  explicit TextField(Label& text, Ref<Label> hint = {}, Ref<Node> caret = {});

  std::string Text() const;
  void SetText(std::string_view);  // tells the listeners, as typing does

  int CharacterLimit = 0;  // 0 is none; what is beyond it isn't taken
  bool MultiLine = false;

  Signal<const std::string&> OnTextChanged;
  Signal<> OnSelected, OnSubmitted;

  void Select();  // as a click does
  bool HasFocus() const { return Typing; }

  void Click(const Pointer&) override;
  bool KeyPressed(const KeyPress&) override;
  void Typed(std::string_view) override;
  void Focused() override;
  void Unfocused() override;

protected:
  void Created() override;
  void Disabled() override;
  bool IsSelected() const override { return Typing; }

private:
  Task<> Blink();
  void Change(std::u32string text, std::size_t caret);
  void MoveCaret(std::ptrdiff_t by);
  void Show();

  Ref<Label> Writes, Hint;
  Ref<Node> Caret;
  Vec2 Rest;  // of the text, while all of it can be seen
  std::u32string Letters;
  std::size_t At = 0;  // letters before the caret
  bool Typing = false;
  int Turn = 0;  // how often it has lost the focus
};

}
