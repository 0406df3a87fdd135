#pragma once
#include "mirel/play/scene/BasePuzzleScene.h"
#include "mirel/widgets/dialogs/LegacyModalScene.h"

namespace Mirel::Play {

// A dialog of the game is open, and the timer goes on. The dialog's callback pops this state.
class DialogState : public BaseGameplayState {
public:
  explicit DialogState(LegacyModalSceneData dialog) : dialog_(std::move(dialog)) {}
  void Init() override { Scene().LegacyPushOverlay(dialog_); }

private:
  LegacyModalSceneData dialog_;
};

}
