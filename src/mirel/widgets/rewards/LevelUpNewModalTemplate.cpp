/*
 * Builds the look of the level-up dialog: the usual reward view, with a medal and its number in
 * place of the picture.
 */
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/rewards/LevelUpNewModal.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Dialogs {

const Template<LevelUpNewModalController> LevelUpNewTemplate = [](Builder& ui) -> LevelUpNewModalController& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<LevelUpNewModalController>();
  panel.Text("heading", TextKey::level_modal_title, {.Color = "xp"});
  dialog.View = CollectibleOverlayView::Add(panel);
  dialog.View->SetPicture("level-up", "xp");

  auto& picture = *dialog.View->Picture;
  // The lookup must come before the medal is added, because the medal has a DsImage of its own
  // that must stay visible.
  picture.FindBelow<DsImage>()->Owner().SetActive(false);
  auto medal = Builder(picture).Filling("Medal", -18);
  medal.Add<DsImage>("level-medal");
  dialog.Medal = medal.Here;
  // The number is a child of the medal, so it's scaled together with it.
  dialog.MedalNumber = medal.Filling("Level", 44).Add<TextController>("medal");
  dialog.MedalNumber->SetTextAlignmentOptions({HorizontalAlignment::Center, VerticalAlignment::Middle});
  return dialog;
};

}
