/*
 * Checks how the keyboard field of the secret word game edits its text, which it holds in
 * capitals. Typing and backspace both act on the selection, which a test sets directly or by a
 * double tap.
 */
#include "mirel/games/secretword/SecretWordKeyboardInputController.h"

#include "tests/mirel/widgets/WidgetStage.h"

namespace Mirel::SecretWord {

using SecretWordKeyboardInput = WidgetStage;

TEST_F(SecretWordKeyboardInput, ReplacesWhatIsSelected) {
  struct {
    int Start, Length;
    const char* Typed;  // none: the backspace key
    const char* Value;
  } cases[] = {{0, 3, "a", "A LION"},
               {4, 99, nullptr, "SEA "},
               {8, 0, nullptr, "SEA LIO"},
               {99, 1, "s", "SEA LIONS"},
               {0, 0, nullptr, "SEA LION"}};
  auto& field = SecretWordKeyboardInputController::In(Page.Pinned("Field", {}, {300, 60}));
  // A selection that reaches past the text is cut to its end. Without one, backspace takes the
  // letter before the caret and does nothing at the start.
  for (auto [start, length, typed, value] : cases) {
    field.SetText("sea lion");
    field.SetSelection(start, length);
    typed ? field.AddCharacter(typed) : field.BackSpacePressed();
    EXPECT_EQ(field.Value(), value);
  }
}

TEST_F(SecretWordKeyboardInput, ADoubleTapSelectsAll) {
  auto& field = SecretWordKeyboardInputController::In(Page.Pinned("Field", {}, {300, 60}));
  for (auto [pause, value] : {std::pair(1.0f, "SEALA"), std::pair(0.2f, "A")}) {
    field.SetText("seal");
    // Keeps the last click of the previous round from pairing with the next one.
    Wait(1);
    field.Click({});
    Wait(pause);
    field.Click({});
    field.AddCharacter("a");
    EXPECT_EQ(field.Value(), value) << pause;
  }
}

}
