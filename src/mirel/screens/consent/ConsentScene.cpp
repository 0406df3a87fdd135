/*
 * Runs the consent screen: it fills in the text, connects the links and the button, and plays a
 * sound on opening and closing. Accepting reports the click and removes the overlay. The links
 * open their documents and leave the scene in place.
 */
#include "mirel/screens/consent/ConsentScene.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/consent/ConsentService.h"
#include "mirel/widgets/pages/Pages.h"
#include "mirel/widgets/sound/AudioManager.h"
#include "pelto/scene/SceneManager.h"
#include "platform/assets/Assets.h"

namespace Mirel::Consent {

Task<> ConsentScene::DidLoad() {
  Parts.Body->SetText(GetService<ConsentService>().GetDescription());
  Parts.PrivacyPolicy->SetClick([this] { OpenPrivacyPolicy().Detach(); });
  Parts.TermsOfUse->SetClick([this] { OpenTermsOfUse().Detach(); });
  // A second run would ask the SceneManager to pop once more, hence SetSingleClick here, while the
  // links may be pressed repeatedly.
  Parts.Accept->SetSingleClick([this] { OnAcceptClicked(); });
  return Parts.Fade->Enter();
}

Task<> ConsentScene::DidAppear() {
  Play("sounds/open.ogg");
  return Ready();
}

void ConsentScene::Play(const std::string& sound) {
  GetManager<Sound::AudioManager>().PlaySfx(Assets::Current().Get<AudioClip>(sound));
}

void ConsentScene::OnAcceptClicked() {
  Play("sounds/close.ogg");
  GetService<Analytics::MirelAnalyticsService>().modal_gdpr_appeared_clicked();
  GetManager<SceneManager>().PopOverlay();
}

Task<> ConsentScene::OpenPrivacyPolicy() {
  co_await Pages::OpenPrivacyPolicy(Application);
  // Reported after the page call has finished, so a call that throws is not counted as a view.
  GetService<Analytics::MirelAnalyticsService>().view_privacy_policy(Analytics::DocumentsWebViewOrigin::Consent);
}

Task<> ConsentScene::OpenTermsOfUse() {
  co_await Pages::OpenTermsOfUse(Application);
  GetService<Analytics::MirelAnalyticsService>().view_terms(Analytics::DocumentsWebViewOrigin::Consent);
}

}
