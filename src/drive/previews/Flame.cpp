/*
 * Previews the flame dialogs: status, recovery, giving up, and four changes from one flame state
 * to another. The changes share `AddUpdate`, which takes the state to start from and the flame to
 * end with.
 */
#include "drive/previews/Previews.h"
#include "mirel/widgets/coins/CostButtonLayoutController.h"
#include "mirel/widgets/flame/FlameRecoverModal.h"
#include "mirel/widgets/flame/FlameStatusModal.h"
#include "mirel/widgets/flame/UpdateFlameModalController.h"

namespace Drive {

namespace {

using namespace Flame;
using enum FlameState;

void AddStatus(Builder& page) {
  auto& dialog = AddDialog(page, FlameStatusModalTemplate);
  dialog.Init({.CurrentState = Forte, .Streak = 12, .BestStreak = 17});
  // Called by hand after `Init`, so whatever the dialog does once shown has its data.
  dialog.DidShow();
}

void AddUpdate(Builder& page, FlameState from, const FlameData& flame) {
  AddBackdrop(page);
  auto& dialog = page.Add(UpdateFlameModalTemplate);
  // The animation data must be set before the modal is opened on the next line. The milestone
  // preview starts and ends in `Forte`, so there the state stays and the numbers carry the news.
  dialog.SetFlameAnimationData(FlameAnimationData{flame, from});
  dialog.OpenUpdateFlameModal({});
}

void AddRecovery(Builder& page) {
  auto& dialog = AddDialog(page, FlameRecoverModalTemplate);
  dialog.Describe(23);
  dialog.Parts.Buttons->Show(Dialogs::CostButtonLayoutType::Default, 400, /*affordable=*/true);
}

const RegisterPreviews Registered{
    {"flame-recover", AddRecovery},
    {"flame-give-up", [](Builder& page) { AddDialog(page, Dialogs::BasicModalTemplate).Init(CancelRecoverContent()); }},
    {"flame-status", AddStatus},
    {"flame-lit", [](Builder& page) { AddUpdate(page, Apagada, {Fraca, 1, 1}); }},
    {"flame-grown", [](Builder& page) { AddUpdate(page, Media, {Forte, 7, 12}); }},
    {"flame-milestone", [](Builder& page) { AddUpdate(page, Forte, {Forte, 365, 365}); }},
    {"flame-weakened", [](Builder& page) { AddUpdate(page, Forte, {Media, 21, 34}); }},
};

}

}
