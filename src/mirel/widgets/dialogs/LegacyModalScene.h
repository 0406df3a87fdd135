#pragma once
#include "mirel/widgets/routes/LegacyModalSceneData.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "pelto/scene/BaseOverlayScene.h"
#include "pelto/service/ServiceResponse.h"

namespace Mirel::Dialogs {

class OverlayVfx;

// The overlay of a dialog. The caller can wait for the dialog's answer: `co_await dialog->WaitForExit()`.
class LegacyModalScene : public BaseOverlayScene<LegacyModalSceneData, LegacyModalSceneDataResult>,
                         public IGenericSceneManager {
public:
  using BaseScene::GetManager;
  using BaseScene::GetService;
  IApplication& GetApplication() final { return *Application; }

  // Only the first call has an effect. If another dialog is open above this one, this one closes after it.
  void CloseScene(Shared<LegacyModalSceneDataResult> = {});
  void ShowCancelableError(const ServiceResponse<>&, std::function<void()> onRetry);  // Cancel closes the dialog

  void OnBackClick() override;

protected:
  Task<> DidLoad() override;
  Task<> DidAppear() override;
  Task<> WillDisappear() override;
  Task<> OnOverlayExit() override;

private:
  BaseScene& Self() final { return *this; }
  void Dismiss(bool backPressed);
  Task<> PopWhenOnTop();
  Task<> FadeOut();

  Ref<BaseLegacyModal> modal_;
  Ref<OverlayVfx> overlayVfx_;
  bool sceneClosed_ = false;
  bool leaving_ = false;
};

}
