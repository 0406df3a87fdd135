#pragma once
#include "mirel/services/flame/FlameData.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Template.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Dialogs {
class ModalVfx;
class OverlayVfx;
}

namespace Mirel::Flame {

class FlameStatusView;

// Shows how the flame has changed. It is a part of its screen, not an overlay, and can be opened several times.
class UpdateFlameModalController : public Component {
public:
  void Init(IGenericSceneManager&);
  void SetFlameAnimationData(std::optional<FlameAnimationData> flame) { flame_ = flame; }

  bool ShouldShow() const { return flame_ && flame_->ShouldAnimate; }
  bool IsOpen() const { return isOpen_; }

  void OpenUpdateFlameModal(Action onClosed);  // the data must be set before
  void CloseUpdateFlameModal();

  struct {
    Ref<Dialogs::OverlayVfx> Scrim;
    Ref<Dialogs::ModalVfx> Panel;
    Ref<FlameStatusView> View;
    Ref<TextController> Title, Subtitle;
    Ref<ButtonController> ShareButton, ContinueButton, CloseButton;
  } Parts;

private:
  Task<> Close();

  std::optional<FlameAnimationData> flame_;
  Action onClosed_;
  bool isOpen_ = false;
};

extern const Template<UpdateFlameModalController> UpdateFlameModalTemplate;

}
