/*
 * Declares the flame status dialog, whose Parts must be filled before Init, because Init binds the
 * buttons. The view gets its values only in DidShow.
 */
#pragma once
#include "mirel/services/flame/FlameData.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel::Flame {

class FlameStatusView;

class FlameStatusModalController : public Dialogs::BaseLegacyModal {
public:
  void Init(const FlameData&);
  void DidShow() override;

  struct {
    Ref<FlameStatusView> View;
    Ref<ButtonController> ShareButton, CloseButton;
  } Parts;

private:
  FlameData flame_;
};

extern const Template<FlameStatusModalController> FlameStatusModalTemplate;

}

namespace Mirel::Dialogs {

LegacyModalSceneData FlamesStatus(const Flame::FlameData&);

}
