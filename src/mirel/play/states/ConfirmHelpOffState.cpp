/*
 * Opens the dialog as an overlay and pops this state on either answer; the action runs after the
 * pop, so it finds the state beneath on top.
 */
#include "mirel/play/states/ConfirmHelpOffState.h"

#include "mirel/play/scene/BasePuzzleScene.h"
#include "mirel/widgets/dialogs/AutoCheckTipModal.h"

namespace Mirel::Play {

void ConfirmHelpOffState::Init() {
  Scene().LegacyPushOverlay(Dialogs::AutoCheckTipModal(title_, text_, Callback(&ConfirmHelpOffState::OnAccept),
                                                       Callback(&ConfirmHelpOffState::OnDeny)));
}

void ConfirmHelpOffState::OnAccept() {
  States().PopState();
  acceptAction_();
}

void ConfirmHelpOffState::OnDeny() { States().PopState(); }

}
