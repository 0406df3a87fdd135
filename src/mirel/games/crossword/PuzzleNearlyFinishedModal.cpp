/*
 * Describes the dialog for a full grid with mistakes: its texts, and scene data that opens it with
 * a sound.
 */
#include "mirel/games/crossword/PuzzleNearlyFinishedModal.h"

#include "mirel/play/controls/Audio.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Crossword {

Dialogs::BasicModalController::Content PuzzleNearlyFinishedContent() {
  return {.Icon = "find",
          .Title = TextKey::almost_there_modal_title,
          .Message = TextKey::almost_there_modal_text,
          .Ok = {TextKey::almost_there_modal_button}};
}

LegacyModalSceneData PuzzleNearlyFinished(Action afterClosing) {
  // Captures by copy, because the set-up runs after this function has returned.
  auto setUp = [=](Dialogs::BasicModalController& dialog) {
    Play::PlaySfx(*dialog.Scene, Play::Audio::Incorrect);
    // The same action is given twice, so both outcomes of the dialog continue alike.
    dialog.Ask(PuzzleNearlyFinishedContent(), afterClosing, afterClosing);
  };
  return {"PuzzleNearlyFinishedModal", Dialogs::BasicModalTemplate, setUp};
}

}
