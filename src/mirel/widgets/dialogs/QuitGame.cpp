#include "mirel/widgets/dialogs/QuitGame.h"

#include "mirel/widgets/dialogs/BasicModalController.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Dialogs {

LegacyModalSceneData QuitGame() {
  auto setUp = [](BasicModalController& dialog) {
    auto close = [&dialog](bool backPressed) { dialog.Scene->CloseScene(LegacyModalSceneDataResult(backPressed)); };
    dialog.Init({.Icon = "exit",
                 .Title = TextKey::quit_game_title,
                 .Message = TextKey::quit_game_desc,
                 .Ok = {TextKey::cancel_label, [close] { close(false); }},
                 .OnDismiss = close});
  };
  return {"QuitGameModal", BasicModalTemplate, setUp};
}

}
