#pragma once
#include "mirel/services/Mirel.h"
#include "platform/motion/Motion.h"
#include "platform/object/Component.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Dialogs {

// Lets the panel on its node grow from nothing and shrink back. If one interrupts the other, it goes on from the size
// that the panel has by then.
class ModalVfx : public Component {
public:
  void Init(bool doFade = false);  // shrinks it to nothing at once
  Task<> Open();
  Task<> Close();  // the node is inactive afterwards

private:
  Ref<CanvasGroup> fade_;
  Motion motion_;
};

}
