/*
 * Describes a notice with a single button. The same action is passed to Ask for accepting and for
 * cancelling, so the caller can't tell them apart.
 */
#include "mirel/widgets/dialogs/PuzzleNearlyFinished.h"

namespace Mirel::Dialogs {

LegacyModalSceneData PuzzleNearlyFinished(Action afterClose) {
  auto setUp = [=](BasicModalController& dialog) {
    dialog.Ask({.Icon = "info",
                .Title = TextKey::almost_there_modal_title,
                .Message = TextKey::almost_there_modal_text,
                .Ok = {TextKey::almost_there_modal_button}},
               afterClose, afterClose);
  };
  return {"PuzzleNearlyFinishedModal", BasicModalTemplate, setUp};
}

}
