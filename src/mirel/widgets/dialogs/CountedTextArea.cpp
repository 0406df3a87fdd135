/*
 * Adds a line below a text field that counts its characters while the player types, and sets the
 * field's own limit to the same number.
 */
#include "mirel/widgets/dialogs/CountedTextArea.h"

#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/ui/TextController.h"
#include "platform/text/Utf.h"
#include "platform/ui/TextField.h"

namespace Mirel::Dialogs {

void AddCounter(Builder& column, TextField& field, int limit) {
  field.CharacterLimit = limit;

  auto& counter = column.Text("tiny", "", {.Align = HorizontalAlignment::Right});
  auto count = [&counter, limit](const std::string& text) {
    // Counts code points, not bytes: "é" can take two bytes in UTF-8 but counts as one.
    auto length = std::ssize(ToCodePoints(text));
    counter.SetText(fmt::format("{}/{}", length, limit));
    // With a limit of 300, "299/300" is still soft and "300/300" has the colour flame.
    counter.SetColor(DsColorComponent(length < limit ? "soft" : "flame"));
  };
  field.OnTextChanged.Subscribe(counter, count);
  count("");
}

TextField& AddCountedTextArea(Builder& column, std::string name, int limit) {
  auto& field = AddTextArea(column, std::move(name));
  AddCounter(column, field, limit);
  return field;
}

}
