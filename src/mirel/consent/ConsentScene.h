#pragma once
#include "mirel/app/SceneFadeVfx.h"
#include "pelto/design/DsButton.h"
#include "pelto/scene/BaseOverlayScene.h"
#include "pelto/ui/Template.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Consent {

class ConsentScene;

struct ConsentSceneData : IOverlaySceneData<ConsentScene> {
  std::string SceneName() const override { return "Consent"; }
};

// What the player has to agree to before he plays. He can read all of it, and goes on with one button.
class ConsentScene : public BaseOverlayScene<ConsentSceneData> {
public:
  struct {
    Ref<SceneFadeVfx> Fade;
    Ref<TextController> Body;
    Ref<DsButton> PrivacyPolicy, TermsOfUse, Accept;
  } Parts;

protected:
  Task<> DidLoad() override;
  Task<> WillDisappear() override { return Parts.Fade->Exit(); }

private:
  void OnAcceptClicked();
  Task<> OpenPrivacyPolicy();
  Task<> OpenTermsOfUse();

  bool Accepted = false;
};

extern const Template<ConsentScene> ConsentSceneTemplate;

}
