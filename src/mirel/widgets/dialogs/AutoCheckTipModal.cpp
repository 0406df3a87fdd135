/*
 * Asks a question in the basic dialog with two given texts; OK keeps its default label, and
 * onAccept or onDeny is handed on to run after closing.
 */
#include "mirel/widgets/dialogs/AutoCheckTipModal.h"

#include "pelto/text/TextKeys.h"

namespace Mirel::Dialogs {

BasicModalController::Content AutoCheckTipContent(TextKey headerText, TextKey descText) {
  return {.Icon = "auto-check", .Title = headerText, .Message = descText, .Cancel = {TextKey::cancel_label}};
}

LegacyModalSceneData AutoCheckTipModal(TextKey headerText, TextKey descText, Action onAccept, Action onDeny) {
  // Captures copies, because setUp runs later, when the scene loads.
  auto setUp = [=](BasicModalController& dialog) {
    dialog.Ask(AutoCheckTipContent(headerText, descText), onAccept, onDeny);
  };
  return {"AutoCheckTipModal", BasicModalTemplate, setUp};
}

}
