#include "mirel/screens/account/SignInSheet.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/dialogs/ModalVfx.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/TextField.h"

namespace Mirel::Account {

using namespace Dialogs;

// Its words are the network's, so they are not among the game's texts.
const Template<SignInSheet> SignInSheetTemplate = [](Builder& ui) -> SignInSheet& {
  auto scrim = ui.Filling("SignInSheet").Boxed("scrim");
  auto& sheet = scrim.Add<SignInSheet>();
  auto& parts = sheet.Parts;

  auto panel = DialogPanel(scrim);
  parts.Vfx = panel.Add<ModalVfx>();
  DialogIcon::Add(panel, "person", "xp");
  panel.Text("heading", "Who is signing in?");
  DialogMessage(panel,
                "This sign-in is only acted, and nothing leaves this computer. The same name opens the same game.");
  parts.Name = panel.Column({.Padding = {.Top = 10}}).Field("Any name");
  parts.Name->Owner().Name = "Name";
  parts.Name->CharacterLimit = 30;
  parts.SignInButton = Clickable("SignIn", DialogButtons(panel).Button("Primary", {.Text = "Sign in", .Grow = 1}));
  parts.CloseButton = AddCloseButton(panel);
  return sheet;
};

}
