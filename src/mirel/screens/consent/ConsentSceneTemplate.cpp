/*
 * Lays out the consent screen as one centred column: picture, title, text, links and the accept
 * button. It fills the Parts that ConsentScene connects when it loads.
 */
#include "mirel/screens/consent/ConsentScene.h"
#include "mirel/screens/consent/WelcomePicture.h"
#include "mirel/widgets/controls/KeyedButton.h"
#include "mirel/widgets/pages/Pages.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Consent {

const Template<ConsentScene> ConsentSceneTemplate = [](Builder& ui) -> ConsentScene& {
  auto page = ui.Filling("Consent").Boxed("plain", "paper");
  auto& scene = page.Add<ConsentScene>();
  auto& parts = scene.Parts;
  parts.Fade = page.Add<SceneFadeVfx>();

  page.Add<Column>(Column::Options{
      .Spacing = 18, .Padding = Margins::Of(22, 40), .ChildAlignment = Align::Center, .ExpandWidth = true});
  // The picture takes the height that the other rows leave over, so it is what shrinks on a low
  // screen.
  auto picture = page.Child("Picture", {.Grow = 1});
  AddWelcomePicture(picture);
  page.Text("title", TextKey::consent_modal_title);
  // The text scrolls within a fixed height, so a long one can't push the button away. It stays
  // empty until DidLoad sets it.
  parts.Body = page.Scrolling({.Height = 180, .Padding = Margins::Of(16, 0)}).Text("body", "");

  auto links = page.Row({.Spacing = 12, .Padding = {.Bottom = 6}});
  parts.PrivacyPolicy = Pages::AddLink(links, "Privacy", TextKey::consent_button_pp);
  parts.TermsOfUse = Pages::AddLink(links, "Terms", TextKey::consent_button_tos);
  page.Text("small", TextKey::consent_text_agreement);
  parts.Accept = Clickable("Accept", page.Button("Primary", TextKey::ok_label), {Key::Enter});
  return scene;
};

}
