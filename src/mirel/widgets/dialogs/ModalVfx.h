#pragma once
#include "mirel/services/Mirel.h"
#include "platform/motion/Motion.h"
#include "platform/object/Component.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Dialogs {

// The panel grows when it opens, and shrinks when it closes. Each animation starts at the present size.
class ModalVfx : public Component {
public:
  void Init(bool doFade = false);  // hides the panel without an animation
  Task<> Open();
  Task<> Close();  // the node is inactive afterwards

private:
  Ref<CanvasGroup> fade_;
  Motion motion_;
};

}
