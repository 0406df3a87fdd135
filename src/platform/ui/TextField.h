#pragma once
#include <string>

#include "platform/input/Keys.h"
#include "platform/object/Signal.h"
#include "platform/ui/Label.h"
#include "platform/ui/Selectable.h"

namespace Platform {

// An editable text. It shows the text in one label, and a hint in another while it is empty.
class TextField : public Selectable, public KeyListener {
public:
  explicit TextField(Label& text, Ref<Label> hint = {}, Ref<Node> caret = {}, Ref<Node> selection = {});

  std::string Text() const;
  void SetText(std::string_view);  // emits OnTextChanged

  int CharacterLimit = 0;  // further characters are dropped; 0 means no limit
  bool MultiLine = false;

  Signal<const std::string&> OnTextChanged;
  Signal<> OnSelected;
  Signal<> OnSubmitted;  // by Enter, which is then heard outside the field too

  void Select();  // takes the focus
  bool HasFocus() const { return hasFocus_; }

  void Click(const Pointer&) override;
  bool KeyPressed(const KeyPress&) override;
  void Typed(std::string_view) override;
  void Focused() override;
  void Unfocused() override;

protected:
  void Created() override;
  void Disabled() override;
  bool IsSelected() const override { return hasFocus_; }

private:
  Task<> Blink();
  void Change(std::u32string text, std::size_t caret);
  void MoveCaret(std::ptrdiff_t by);
  void Show();
  void ShowSelection();

  Ref<Label> label_, hint_;
  Ref<Node> caret_, selection_;
  Vec2 restPosition_;  // the label's position while the text isn't scrolled
  std::u32string text_;
  std::size_t caretIndex_ = 0;  // the number of letters before the caret
  bool allSelected_ = false;    // the next typed text replaces all of it
  bool hasFocus_ = false;
  int focusLosses_ = 0;  // Blink ends when this number changes
};

}
