/*
 * Holds the parts and steps of the scene that asks for consent. The template fills Parts before
 * DidLoad uses them. The fade enters at the end of DidLoad and exits in WillDisappear, whose task
 * lasts as long as the fade.
 */
#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/routes/ConsentSceneData.h"
#include "mirel/widgets/scene/SceneFadeVfx.h"
#include "pelto/ui/Template.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Consent {

class ConsentScene : public ConsentSceneData::Scene {
public:
  struct {
    Ref<SceneFadeVfx> Fade;
    Ref<TextController> Body;
    Ref<ButtonController> PrivacyPolicy, TermsOfUse, Accept;
  } Parts;

protected:
  Task<> DidLoad() override;
  Task<> DidAppear() override;
  Task<> WillDisappear() override { return Parts.Fade->Exit(); }

private:
  void Play(const std::string& sound);
  void OnAcceptClicked();
  Task<> OpenPrivacyPolicy();
  Task<> OpenTermsOfUse();
};

extern const Template<ConsentScene> ConsentSceneTemplate;

}
