/*
 * Registers two level-up dialogs above the sample screen: a template that is filled in, announced
 * and told it was shown, and a legacy modal with its own setup.
 */
#include "drive/previews/Previews.h"
#include "mirel/widgets/rewards/LevelUpNewModal.h"

namespace Drive {

namespace {

void AddLevelUp(Builder& page) {
  auto& dialog = AddDialog(page, Dialogs::LevelUpNewTemplate);
  dialog.Describe({.Valor = 50}, /*showDouble=*/true);
  dialog.Announce(12, 50);
  dialog.DidShow();
}

void AddLevelsOfOldPlayer(Builder& page) {
  AddDialog(page, Dialogs::LevelUp(12, Wire::ReceivableSourceId::OldPlayerLevelUp, {}));
}

const RegisterPreviews Registered{{"level-up", AddLevelUp}, {"level-up-old-player", AddLevelsOfOldPlayer}};

}

}
