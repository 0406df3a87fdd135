#include "mirel/screens/consent/ConsentScene.h"

namespace Mirel::Consent {

const Template<ConsentScene> ConsentSceneTemplate = [](Builder& ui) -> ConsentScene& {
  auto page = ui.Filling("Consent").Boxed("plain", "paper");
  auto& scene = page.Add<ConsentScene>();
  auto& parts = scene.Parts;
  parts.Fade = page.Add<SceneFadeVfx>();

  page.Add<Column>(Column::Options{.Spacing = 18, .Padding = Margins::Of(22, 44), .ExpandWidth = true});
  page.Row({.Members = Align::Left, .Stretch = false}).Icon("shield", 71, "brand");
  page.Text("title", TextKey::consent_modal_title);
  auto body = page.Scrolling({.Grow = 1});
  parts.Body = body.Text("body", "", {.Align = HorizontalAlignment::Left});
  page.Text("small", TextKey::consent_text_agreement);

  auto links = page.Row({.Height = 80, .Spacing = 12});
  parts.PrivacyPolicy = links.Button("Ghost", {.Text = TextKey::consent_button_pp, .Grow = 1});
  parts.TermsOfUse = links.Button("Ghost", {.Text = TextKey::consent_button_tos, .Grow = 1});
  parts.Accept = page.Button("Primary", TextKey::ok_label);
  return scene;
};

}
