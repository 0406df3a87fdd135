#include "pelto/ui/TextController.h"

namespace Pelto {

TextController::TextController(DsTextComponent preset, const Pelto::Words& text)
    : DsText(std::move(preset), text), TextKey(text.Key), IgnoreTextKey(text.Key == TextKey::unknown) {}

void TextController::SetText(std::string text) {
  IgnoreTextKey = true;
  DsText::SetText(std::move(text));
}

void TextController::SetTextKey(Pelto::TextKey key) {
  TextKey = key;
  RefreshTextFromKey();
}

// The player's language may have been found since it was built.
void TextController::Started() {
  if (!IgnoreTextKey) RefreshTextFromKey();
}

void TextController::RefreshTextFromKey() {
  IgnoreTextKey = false;
  auto text = Pelto::Words::Translate(TextKey);
  DsText::SetText(TextVariables.empty() ? text : FormatText(text, std::span<const FormatArgument>(TextVariables)));
}

}
