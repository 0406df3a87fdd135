/*
 * Builds single screens and dialogs with sample data, each under a name. An entry pairs the name
 * with a function that fills a Builder page, and Program can run such a function in its Preview
 * scene instead of the game. Plain screens are added to the page itself, while parts with a canvas
 * of their own go through AddAbove, which puts the gallery behind them.
 */
#include "mirel/app/Previews.h"

#include "mirel/alerts/AlertSamples.h"
#include "mirel/consent/AllowToTrackModal.h"
#include "mirel/consent/ConsentScene.h"
#include "mirel/dialogs/TextTooltip.h"
#include "mirel/gallery/Gallery.h"
#include "mirel/launch/LaunchScene.h"
#include "mirel/loading/MirelLoadingController.h"
#include "platform/frame/Engine.h"

namespace Mirel {

namespace {

// What has a canvas of its own stands beside that of the screen.
template <class T>
T& AddAbove(Builder& page, const Template<T>& part) {
  page.Add(GalleryTemplate);
  // The part goes two levels above the page's current node, so a change in how pages are nested
  // has to be followed here.
  return part.Under(*page.Here.Parent()->Parent());
}

void AddLaunch(Builder& page) {
  auto& parts = page.Add(Launch::LaunchSceneTemplate).Parts;
  // Enter gives a task. A builder can't wait for it, so it is detached and the fade runs on by
  // itself.
  parts.Fade->Enter().Detach();
  parts.Logo->Init();
  parts.ProgressBar->SetProgress(44);
  parts.Version->SetText("v1.0.0 (1)");
  parts.PlayerId->SetText("8f14e45f-ceea-467f-9a3b-2b1c0d9e7a55");
}

void AddConsent(Builder& page) {
  auto& parts = page.Add(Consent::ConsentSceneTemplate).Parts;
  parts.Fade->Enter().Detach();
  parts.Body->SetText(Words(TextKey::consent_modal_text));
}

void AddTooltips(Builder& page) {
  page.Add(GalleryTemplate);
  for (auto [x, y, text] :
       {std::tuple(0.1f, 0.87f, TextKey::flame_tutorial_step_0), {0.5f, 0.5f, TextKey::profile_updated_tooltip}}) {
    auto element = page.Pinned("Element", Anchors::At(x, y), {40, 40});
    // The tooltip is posted to the engine's waits instead of being opened while the page is still
    // under construction. The text is copied because the loop variable is gone by then, while the
    // node is held by reference and must still exist.
    Engine::Current().Waits.Post([&at = element.Here, text] { Dialogs::TextTooltipTemplate.Under(at).Say(text); });
  }
}

}

std::span<const Preview> AllPreviews() {
  using enum Alerts::ErrorModalType;
  // Kept for the whole run, so the returned span doesn't dangle.
  static const Preview all[] = {
      {"gallery", [](Builder& page) { page.Add(GalleryTemplate); }},
      {"gallery-controls", BuildControlsPage},
      {"gallery-motion", BuildMotionPage},
      {"gallery-effects", BuildEffectsPage},
      {"gallery-lists", BuildListsPage},
      {"gallery-board", BuildBoardPage},
      {"launch", AddLaunch},
      {"consent", AddConsent},
      {"loading", [](Builder& page) { AddAbove(page, Loading::LoadingTemplate).Show(); }},
      {"tracking", [](Builder& page) { AddAbove(page, Consent::AllowToTrackModalTemplate).Open().Detach(); }},
      {"tooltip", AddTooltips},
      {"alert-server", [](Builder& page) { Alerts::AddSample(page, Server); }},
      {"alert-offline", [](Builder& page) { Alerts::AddSample(page, ClientInternet, true); }},
      {"alert-fatal", [](Builder& page) { Alerts::AddSample(page, Fatal); }},
      {"alert-maintenance", [](Builder& page) { Alerts::AddSample(page, UnderMaintenance); }},
      {"alert-update", [](Builder& page) { Alerts::AddSample(page, ForceUpdate); }},
  };
  return all;
}

}
