/*
 * Shows either the translation of a key or a text given by code, and `ignoreTextKey_` tells which.
 * SetText switches to the text, and RefreshTextFromKey switches back to the key.
 */
#include "pelto/ui/TextController.h"

#include "pelto/text/TextKeys.h"

namespace Pelto {

// Without a known key, the text passed here stays when Started runs.
TextController::TextController(DsTextComponent preset, const Pelto::Words& text)
    : DsText(std::move(preset), text), textKey_(text.Key), ignoreTextKey_(text.Key == TextKey::unknown) {}

void TextController::SetText(std::string text) {
  ignoreTextKey_ = true;
  DsText::SetText(std::move(text));
}

void TextController::SetTextKey(Pelto::TextKey key) {
  textKey_ = key;
  RefreshTextFromKey();
}

// Updates the text, because the language may have changed since the label was built.
void TextController::Started() {
  if (!ignoreTextKey_) RefreshTextFromKey();
}

void TextController::RefreshTextFromKey() {
  ignoreTextKey_ = false;
  auto text = Pelto::Words::Translate(textKey_);
  // Calls the base class directly, because this class's SetText would make the label ignore its
  // key. The variables are kept, so they also fill the text of a key set later.
  DsText::SetText(textVariables_.empty() ? text : FormatText(text, std::span<const FormatArgument>(textVariables_)));
}

}
