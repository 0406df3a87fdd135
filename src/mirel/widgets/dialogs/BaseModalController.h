#pragma once
#include "mirel/widgets/dialogs/ModalVfx.h"

namespace Mirel::Dialogs {

// A panel that opens and closes like a dialog, also where it is part of a screen.
class BaseModalController : public Component {
public:
  void Init();  // shrinks the panel to nothing, ready to be shown
  virtual void Show() { Vfx->Open().Detach(); }
  virtual Task<> Hide() { return Vfx->Close(); }

  Ref<ModalVfx> Vfx;  // Init puts one on this node, unless the template has chosen another
};

}
