#pragma once
#include "mirel/play/keyboard/GuessLine.h"
#include "platform/input/Pointer.h"
#include "platform/text/Letters.h"

namespace Mirel::SecretWord {

// A line that is edited where the player taps it. A double tap selects all of it, and the next letter takes the place
// of what is selected. Of a text too long for the line, a drag shows the rest.
class SecretWordKeyboardInputController : public Component, public PointerListener {
public:
  static SecretWordKeyboardInputController& In(Builder box);

  std::string Value() const { return value_.ToString(); }
  void SetText(std::string_view);  // in capitals, like all that is typed
  void AddCharacter(std::string_view);
  void BackSpacePressed();
  void SetSelection(int start, int length);  // as much of it as there is; the cursor stands at its end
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
  float dragged_ = 0;  // how far to the right
  Play::TypedLine line_;
};

}
