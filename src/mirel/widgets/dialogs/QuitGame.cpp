/*
 * Builds the quit dialog, whose result tells the scene below whether the back key was pressed. The
 * button is labelled as cancel and answers false, while a dismissal passes its own flag on.
 */
#include "mirel/widgets/dialogs/QuitGame.h"

#include "mirel/services/locale/TextService.h"
#include "mirel/widgets/alerts/SavingAlert.h"
#include "mirel/widgets/dialogs/BasicModalController.h"
#include "pelto/database/Unsaved.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Dialogs {

static Words Message(const BasicModalController& dialog) {
  // Read once, at setup. A reason for unsaved data replaces the usual text.
  auto why = WhyUnsaved();
  if (!why) return TextKey::quit_game_desc;
  return Alerts::TextOf(dialog.Scene->GetService<Locale::TextService>(), Alerts::TextFor(*why));
}

LegacyModalSceneData QuitGame() {
  auto setUp = [](BasicModalController& dialog) {
    auto close = [&dialog](bool backPressed) { dialog.Scene->CloseScene(LegacyModalSceneDataResult(backPressed)); };
    dialog.Init({.Icon = "exit",
                 .Title = TextKey::quit_game_title,
                 .Message = Message(dialog),
                 .Ok = {TextKey::cancel_label, [close] { close(false); }},
                 .OnDismiss = close});
  };
  return {"QuitGameModal", BasicModalTemplate, setUp};
}

}
