/*
 * Adds an animation if none is set, and hides the panel.
 */
#include "mirel/widgets/dialogs/BaseModalController.h"

#include "platform/object/Node.h"

namespace Mirel::Dialogs {

void BaseModalController::Init() {
  if (!Vfx) Vfx = Owner().Add<ModalVfx>();
  Vfx->Init();
}

}
