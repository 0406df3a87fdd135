#include "mirel/widgets/dialogs/AutoCheckTipModal.h"

namespace Mirel::Dialogs {

BasicModalController::Content AutoCheckTipContent(TextKey headerText, TextKey descText) {
  return {.Icon = "auto-check", .Title = headerText, .Message = descText, .Cancel = {TextKey::cancel_label}};
}

LegacyModalSceneData AutoCheckTipModal(TextKey headerText, TextKey descText, Action onAccept, Action onDeny) {
  auto setUp = [=](BasicModalController& dialog) {
    auto content = AutoCheckTipContent(headerText, descText);
    content.Ok.OnClick = [&dialog, onAccept] { dialog.CloseThen(onAccept); };
    content.Cancel.OnClick = [&dialog, onDeny] { dialog.CloseThen(onDeny); };
    content.OnDismiss = [&dialog, onDeny](bool) { dialog.CloseThen(onDeny); };
    dialog.Init(std::move(content));
  };
  return {"AutoCheckTipModal", BasicModalTemplate, setUp};
}

}
