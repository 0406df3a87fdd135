#pragma once
#include "mirel/screens/launch/LocalizableLogo.h"
#include "mirel/screens/launch/ProgressBarView.h"
#include "mirel/widgets/scene/MirelBaseScene.h"
#include "pelto/boot/Boot.h"
#include "pelto/ui/Template.h"

namespace Mirel::Launch {

struct LaunchSceneData : ISceneData {
  explicit LaunchSceneData(Pelto::Boot& boot) : Boot(boot) {}
  std::string SceneName() const override { return "Launch"; }

  Pelto::Boot& Boot;
};

// The screen while the game starts. It also asks the questions that the player must answer before playing.
class LaunchScene : public MirelBaseScene<LaunchSceneData>, public IBootListener {
public:
  void DebugUpdateBootableInfo(const BootObject&);  // shows developers which step is running

  struct {
    Ref<SceneFadeVfx> All, Fade;  // All fades the whole screen, and Fade everything but the logo
    Ref<LocalizableLogo> Logo;
    Ref<ProgressBarView> ProgressBar;
    Ref<TextController> Version, PlayerId, DebugBootableName;
  } Parts;

protected:
  Task<> DidAppear() override;
  Task<> WillDisappear() override;

  Task<> OnBootableStarted(const BootObject&, BootState) override { return Ready(); }
  Task<> OnBootableCompleted(const BootObject&, BootState, bool success, int bootProgress) override;
  void OnBootFinished(const std::vector<const BootObject*>&, TimeSpan elapsed) override;
  Task<> OnBootError(const ServiceResponse<>&, BootState) override;
  void OnBootFatalError(const BootObject&, std::exception_ptr) override;

private:
  Task<> StartBoot();
  Task<> RunPhases();
  Task<> ShowConsentIfNecessary();
  void ShowPlayerId();
  void ShowFatalError(const std::string& where, std::exception_ptr);

  bool playerIdShown_ = false;
};

extern const Template<LaunchScene> LaunchSceneTemplate;

}
