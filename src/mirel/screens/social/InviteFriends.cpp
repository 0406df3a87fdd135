/*
 * Lets the player invite friends through a share sheet drawn by the game. InviteFriends makes sure
 * there is a profile, composes a message with the player's name and hands it to the share service,
 * whose callback pushes the sheet with the finished invitation. From there the player opens a
 * window for a friend, copies the text or closes the sheet.
 */
#include "mirel/screens/social/InviteFriends.h"

#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/share/ShareService.h"
#include "mirel/services/social/ProfileService.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/BasicModalController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/device/Attribution.h"
#include "platform/device/Clipboard.h"
#include "platform/text/Names.h"
#include "platform/ui/TextField.h"

namespace Mirel::Social {

namespace {

// Makes the dialog that tells the player that a window for this name is already open.
LegacyModalSceneData OpenAlready(const std::string& player) {
  auto setUp = [player](Dialogs::BasicModalController& dialog) {
    dialog.Init({.Icon = "people", .Title = Filled(TextKey::share_sheet_open_already, player)});
  };
  return {"OpenAlready", Dialogs::BasicModalTemplate, setUp};
}

// Stands in for a phone's share sheet: a friend follows the invitation in a window beside this one, or it is copied.
class ShareSheet : public Dialogs::BaseLegacyModal {
public:
  void Init(const std::string& invitation, IGenericSceneManager& screen);
  void DidShow() override { Name->Select(); }

  Ref<TextField> Name;
  Ref<ButtonController> PlayButton, CopyButton, CloseButton;
};

void ShareSheet::Init(const std::string& invitation, IGenericSceneManager& screen) {
  // The field has no usable name yet. The button follows the result of PlayerName, not the raw
  // text, so input that it reduces to nothing keeps the button off.
  PlayButton->SetInteractable(false);
  Name->OnTextChanged.Subscribe(
      *this, [this](const std::string& name) { PlayButton->SetInteractable(!PlayerName(name).empty()); });
  // The link is the last line of the invitation: "Hello\nJoin me\nLINK" gives "LINK". Without a
  // line break, rfind returns npos, and adding 1 wraps to 0, so the whole text is taken.
  PlayButton->SetSingleClick([this, &screen, link = invitation.substr(invitation.rfind('\n') + 1)] {
    auto player = PlayerName(Name->Text());
    if (Attribution::Current().OpenWindow(player, link)) return Close();
    // The message is pushed once the sheet has closed. The lambda holds the screen and a copy of
    // the name, and so doesn't depend on the sheet.
    CloseThen([&screen, player] { screen.LegacyPushOverlay(OpenAlready(ShownName(player))); });
  });
  CopyButton->SetSingleClick([this, invitation] {
    Clipboard::Copy(invitation);
    Scene->GetService<Share::ShareService>().OnCopied.Emit();
    Close();
  });
  CloseButton->SetSingleClick([this] { Close(); });
}

const Template<ShareSheet> ShareSheetTemplate = [](Builder& ui) -> ShareSheet& {
  auto panel = Dialogs::DialogPanel(ui);
  auto& sheet = panel.Add<ShareSheet>();
  Dialogs::DialogIcon::Add(panel, "share", "brand");
  panel.Text("heading", TextKey::friends_card_invite_friends_title);
  Dialogs::DialogMessage(panel, TextKey::share_sheet_text);

  auto form = panel.Column({.Spacing = 16, .Padding = {.Top = 10}});
  sheet.Name = form.Field(TextKey::share_sheet_hint);
  sheet.Name->Owner().Name = "Name";
  sheet.Name->CharacterLimit = 20;
  sheet.PlayButton = Clickable("PlayHere", form.Button("Primary", TextKey::share_sheet_play), {Key::Enter});
  sheet.CopyButton = Clickable("Copy", form.Button("Ghost", TextKey::share_sheet_copy));
  sheet.CloseButton = Dialogs::AddCloseButton(panel);
  return sheet;
};

}

Task<> InviteFriends(IGenericSceneManager* screen) {
  Ref application = screen->GetApplication();
  auto& profiles = screen->GetService<ProfileService>();
  auto& shares = screen->GetService<Share::ShareService>();
  auto& analytics = screen->GetService<Analytics::MirelAnalyticsService>();
  auto& scenes = screen->GetManager<SceneManager>();

  auto fetch = [&] { return profiles.GetMyProfile(); };
  // The result is ignored because the next line looks for the profile itself, which covers a
  // cancelled fetch as well as a failed one.
  if (!profiles.MyProfile()) (void)co_await Loading::ShowLoading(application, fetch, /*canCancel=*/true);
  if (!profiles.MyProfile()) co_return;

  auto name = profiles.MyProfile()->Username;
  auto message =
      Filled(TextKey::share_invite_friends_title, name) + "\n" + Filled(TextKey::share_invite_friends_text, name);
  // The cover stays up while the share service works and is hidden after it has finished.
  auto loading = co_await Loading::Cover(application);
  co_await shares.ShareInviteFriends(message, [&](const std::string& invitation) {
    // The invitation is copied, since the setup may run after this callback's argument is gone.
    auto setUp = [invitation, screen](ShareSheet& sheet) { sheet.Init(invitation, *screen); };
    scenes.PushOverlay(LegacyModalSceneData("ShareSheet", ShareSheetTemplate, setUp)).Detach();
    analytics.share_button_click(Analytics::ShareOrigin::InviteFriends);
  });
  loading->Hide();
}

}
