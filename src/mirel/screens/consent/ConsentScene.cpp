#include "mirel/screens/consent/ConsentScene.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/consent/ConsentService.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "pelto/scene/SceneManager.h"

namespace Mirel::Consent {

Task<> ConsentScene::DidLoad() {
  Parts.Body->SetText(GetService<ConsentService>().GetDescription());
  Parts.PrivacyPolicy->OnClick.Subscribe(*this, [this] { OpenPrivacyPolicy().Detach(); });
  Parts.TermsOfUse->OnClick.Subscribe(*this, [this] { OpenTermsOfUse().Detach(); });
  Parts.Accept->OnClick.Subscribe(*this, [this] { OnAcceptClicked(); });
  return Parts.Fade->Enter();
}

void ConsentScene::OnAcceptClicked() {
  if (std::exchange(Accepted, true)) return;
  GetService<Analytics::MirelAnalyticsService>().modal_gdpr_appeared_clicked();
  GetManager<SceneManager>().PopOverlay();
}

Task<> ConsentScene::OpenPrivacyPolicy() {
  auto& consents = GetService<ConsentService>();
  auto url = co_await Loading::ShowLoading(Application, [&] { return consents.GetPrivacyPolicyUrl(); });
  GetService<Analytics::MirelAnalyticsService>().view_privacy_policy(Analytics::DocumentsWebViewOrigin::Consent);
  OpenUrl(url.Data);
}

Task<> ConsentScene::OpenTermsOfUse() {
  auto& consents = GetService<ConsentService>();
  auto url = co_await Loading::ShowLoading(Application, [&] { return consents.GetTermsOfServiceUrl(); });
  GetService<Analytics::MirelAnalyticsService>().view_terms(Analytics::DocumentsWebViewOrigin::Consent);
  OpenUrl(url.Data);
}

}
