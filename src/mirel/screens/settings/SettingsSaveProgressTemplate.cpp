/*
 * Draws the card for saving progress. The template creates only a section with its heading, and
 * `Show` then puts a card under it, which it replaces as a whole at each later call instead of
 * changing single elements. What the card contains follows from the `SignInState` alone, and taps
 * on its buttons leave through `OnTap`, so this code starts no login itself.
 */
#include "mirel/screens/settings/SettingsSaveProgressController.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Settings {

namespace {

using enum Account::SocialLoginType;

// Shared by the buttons and the saved strip, so that the strip is as high as the buttons it stands
// above.
constexpr float ButtonHeight = 58;

struct Network {
  Account::SocialLoginType Type;
  const char* Name;
  TextKey SignIn;
  std::optional<TextKey> SignOut;  // empty if the link can't be removed
};

// The buttons appear in this order. An entry without `SignOut` has a button only until its network
// is linked.
const Network Networks[] = {
    {GoogleSignIn, "WebAccount", TextKey::settings_sign_in_button_google,
     TextKey::settings_sign_in_button_google_sign_out},
    {PlayGames, "GamesAccount", TextKey::settings_button_google_play},
    {AppleSignIn, "DeviceAccount", TextKey::settings_sign_in_button_apple},
    {Facebook, "SocialAccount", TextKey::settings_sign_in_button_facebook, TextKey::settings_sign_out_button_facebook},
};

Words Title(const std::string& name) {
  // An account can be saved before its name is known, so there is a text that needs no name.
  if (name.empty()) return TextKey::settings_sign_in_button_progress_saved;
  return Filled(TextKey::settings_sign_in_title_progress_saved, name);
}

void AddHead(Builder& card, const SignInState& state) {
  bool saved = state.IsSaved();
  auto head = card.Row({.Spacing = 15, .Stretch = false});
  auto patch = head.Row({.Width = 62, .Height = 62, .Stretch = false}).Boxed("patch", saved ? "ok-wash" : "card");
  patch.Icon(saved ? "person-check" : "person", 42, saved ? "ok" : "brand");

  auto lines = head.Column({.Grow = 1, .Spacing = 2, .Members = Align::Left});
  // A link to Facebook alone doesn't count as saved, but its name is shown here if it's known. The
  // description below still needs `saved`.
  if (saved || !state.Name().empty())
    lines.PlayerText("strong", Title(state.Name()));
  else
    lines.Text("heading", TextKey::settings_sign_in_title_save_progress);
  if (saved) lines.Text("small", state.Description());
}

void AddSavedStrip(Builder& card) {
  auto strip = card.Row({.Height = ButtonHeight, .Spacing = 8, .Stretch = false}).Boxed("patch", "ok-wash");
  strip.Icon("check", 24, "ok");
  strip.Text("strong", TextKey::settings_sign_in_button_progress_saved);
}

Node& AddCard(Builder& ui, const SignInState& state, SettingsSaveProgressView& view) {
  Stack inside{.Spacing = 14, .Padding = {.Left = 18, .Right = 18, .Top = 18, .Bottom = 22}};
  auto card = ui.Panel(state.IsSaved() ? "card" : "card-lead", inside);
  AddHead(card, state);
  // These two links can't be removed and so get no button in the loop below. The strip shows that
  // they exist.
  if (state.Linked.contains(PlayGames) || state.Linked.contains(AppleSignIn)) AddSavedStrip(card);

  for (auto& network : Networks) {
    bool linked = state.Linked.contains(network.Type);
    // With Google and Apple supported and linked, Google gets a button for signing out, while
    // Apple is skipped because it has no `SignOut`.
    if (!state.Supported.contains(network.Type) || (linked && !network.SignOut)) continue;

    // Google's button stands out only until the progress is saved. From then on it would be the
    // one for signing out.
    bool leads = !state.IsSaved() && network.Type == GoogleSignIn;
    auto face = card.Pressable(leads ? "Primary" : "Ghost", {.Height = ButtonHeight, .Padding = Margins::Of(14, 0)});
    face.Text("card", linked ? *network.SignOut : network.SignIn);
    // The type is copied, while the view can be held by reference because the card is placed under
    // the view's own node.
    Clickable(network.Name, face.Control()).SetClick([&view, type = network.Type] { view.OnTap.Emit(type); });
  }
  return card.Here;
}

}

const Template<SettingsSaveProgressView> SettingsSaveProgressTemplate = [](Builder& ui) -> SettingsSaveProgressView& {
  auto section = ui.Column({.Spacing = 7}).Named("SaveProgress");
  auto& view = section.Add<SettingsSaveProgressView>();
  auto heading = section.Row({.Padding = Margins::Of(5, 0)});
  heading.Text("small", TextKey::settings_session_login, {.Grow = 1});
  view.Heading = heading.Here;
  return view;
};

void SettingsSaveProgressView::Show(const SignInState& state) {
  // An existing card tells that this isn't the first call. So if the player removes the last link
  // later, the card changes in place and the section doesn't jump to the top.
  if (card_) {
    card_->Destroy();
  } else if (!state.IsSaved()) {
    Owner().MoveFirst();
    Heading->SetActive(false);
  }
  card_ = Template<Node>([&](Builder& ui) -> Node& { return AddCard(ui, state, *this); }).Under(Owner());
}

}
