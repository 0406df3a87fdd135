#pragma once
#include "mirel/play/keyboard/GuessLine.h"
#include "platform/input/Pointer.h"
#include "platform/text/Letters.h"

namespace Mirel::SecretWord {

// A press moves the cursor, two presses select everything, and a text that is too long can be dragged.
class SecretWordKeyboardInputController : public Component, public PointerListener {
public:
  static SecretWordKeyboardInputController& In(Builder box);

  std::string Value() const { return value_.ToString(); }
  void SetText(std::string_view);  // the line shows all letters as capitals
  void AddCharacter(std::string_view);
  void BackSpacePressed();
  // The cursor is at the end of the selection.
  void SetSelection(int start, int length);
  void Focus(bool);

  bool Press(const Pointer&) override;
  void Click(const Pointer&) override;
  bool BeginDrag(const Pointer&) override;
  void Drag(const Pointer&) override;
  void EndDrag(const Pointer&) override { WantFrames(false); }

protected:
  void Created() override { WantFrames(false); }
  void EachFrame() override;

private:
  void DeleteSelection();
  void MoveCursorTo(const Pointer&);
  float TextWidth() const;

  Letters value_;
  int selectionStart_ = 0, selectionLength_ = 0;
  bool hasFocus_ = false;
  double lastClickTime_ = -1;
  float dragged_ = 0;  // the distance to the right
  Play::TypedLine line_;
};

}
