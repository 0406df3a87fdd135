#pragma once
#include "mirel/widgets/dialogs/ModalVfx.h"

namespace Mirel::Dialogs {

// A panel that opens and closes like a dialog. It may also be a part of a screen.
class BaseModalController : public Component {
public:
  void Init();  // hides the panel until it is shown
  virtual void Show() { Vfx->Open().Detach(); }
  virtual Task<> Hide() { return Vfx->Close(); }

  Ref<ModalVfx> Vfx;  // created by Init, unless the template has set another one
};

}
