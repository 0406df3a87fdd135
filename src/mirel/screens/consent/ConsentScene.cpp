#include "mirel/screens/consent/ConsentScene.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/consent/ConsentService.h"
#include "mirel/widgets/pages/Pages.h"
#include "pelto/scene/SceneManager.h"

namespace Mirel::Consent {

Task<> ConsentScene::DidLoad() {
  Parts.Body->SetText(GetService<ConsentService>().GetDescription());
  Parts.PrivacyPolicy->SetClick([this] { OpenPrivacyPolicy().Detach(); });
  Parts.TermsOfUse->SetClick([this] { OpenTermsOfUse().Detach(); });
  Parts.Accept->SetSingleClick([this] { OnAcceptClicked(); });
  return Parts.Fade->Enter();
}

void ConsentScene::OnAcceptClicked() {
  GetService<Analytics::MirelAnalyticsService>().modal_gdpr_appeared_clicked();
  GetManager<SceneManager>().PopOverlay();
}

Task<> ConsentScene::OpenPrivacyPolicy() {
  co_await Pages::OpenPrivacyPolicy(Application);
  GetService<Analytics::MirelAnalyticsService>().view_privacy_policy(Analytics::DocumentsWebViewOrigin::Consent);
}

Task<> ConsentScene::OpenTermsOfUse() {
  co_await Pages::OpenTermsOfUse(Application);
  GetService<Analytics::MirelAnalyticsService>().view_terms(Analytics::DocumentsWebViewOrigin::Consent);
}

}
