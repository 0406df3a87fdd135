#pragma once
#include "mirel/widgets/dialogs/ModalVfx.h"

namespace Mirel::Dialogs {

// A panel that opens and closes like a dialog, but may also be a part of a screen.
class BaseModalController : public Component {
public:
  void Init();
  virtual void Show() { Vfx->Open().Detach(); }
  virtual Task<> Hide() { return Vfx->Close(); }

  Ref<ModalVfx> Vfx;  // created by Init, unless the template has set another one
};

}
