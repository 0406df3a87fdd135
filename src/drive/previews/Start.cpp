/*
 * Registers previews of the launch and consent scenes and of the loading, tracking and ad consent
 * views. The two scenes are added to the page itself, while the others are laid over something
 * else, through AddAbove or on a backdrop.
 */
#include "drive/previews/Previews.h"
#include "mirel/screens/consent/AdConsentForm.h"
#include "mirel/screens/consent/AllowToTrackModal.h"
#include "mirel/screens/consent/ConsentScene.h"
#include "mirel/screens/launch/LaunchScene.h"
#include "mirel/widgets/loading/MirelLoadingController.h"
#include "pelto/text/TextKeys.h"

namespace Drive {

namespace {

void AddLaunch(Builder& page) {
  auto& scene = page.Add(Launch::LaunchSceneTemplate);
  auto& parts = scene.Parts;
  scene.DebugUpdateBootableInfo(BootObject("&Mirel::Account::LoginService::Login", {}));
  parts.Fade->Enter().Detach();
  parts.Logo->Init();
  // The bar stands still at 44, since nothing here moves it on.
  parts.ProgressBar->SetProgress(44);
  parts.Version->SetText("v1.0.0 (1)");
  parts.PlayerId->SetText("8f14e45f-ceea-467f-9a3b-2b1c0d9e7a55");
}

void AddConsent(Builder& page) {
  auto& parts = page.Add(Consent::ConsentSceneTemplate).Parts;
  parts.Fade->Enter().Detach();
  parts.Body->SetText(Words(TextKey::consent_modal_text));
}

const RegisterPreviews Registered{
    {"launch", AddLaunch},
    {"consent", AddConsent},
    {"loading", [](Builder& page) { AddAbove(page, Loading::LoadingTemplate).Show(); }},
    {"tracking", [](Builder& page) { AddAbove(page, Consent::AllowToTrackModalTemplate).Open().Detach(); }},
    {"ad-consent",
     [](Builder& page) {
       // The backdrop comes first, so that the form added after it lies on top.
       AddBackdrop(page);
       page.Add(Consent::AdConsentFormTemplate);
     }},
};

}

}
