/*
 * Builds the sign-in form: an icon, a heading, an explanation, a field for the name and two
 * buttons. It only fills Parts; the clicks are connected in Ask, so the buttons have no action of
 * the sheet's before that.
 */
#include "mirel/screens/account/SignInSheet.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/dialogs/ModalVfx.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/TextField.h"

namespace Mirel::Account {

using namespace Dialogs;

const Template<SignInSheet> SignInSheetTemplate = [](Builder& ui) -> SignInSheet& {
  auto all = ui.Filling("SignInSheet");
  auto& sheet = all.Add<SignInSheet>();
  auto& parts = sheet.Parts;

  AddScrim(all);
  auto panel = DialogPanel(all);
  parts.Vfx = panel.Add<ModalVfx>();
  DialogIcon::Add(panel, "person", "xp");
  panel.Text("heading", TextKey::sign_in_sheet_title);
  DialogMessage(panel, TextKey::sign_in_sheet_text);
  parts.Name = panel.Column({.Padding = {.Top = 10}}).Field(TextKey::sign_in_sheet_hint);
  parts.Name->Owner().Name = "Name";
  // Limits what can be typed; whether the name is usable is checked separately, on each change of
  // the text.
  parts.Name->CharacterLimit = 100;
  // Enter works like a press of this button, so a name can be sent from the keyboard.
  parts.SignInButton =
      Clickable("SignIn", DialogButtons(panel).Button("Primary", {.Text = TextKey::sign_in_sheet_button, .Grow = 1}),
                {Key::Enter});
  parts.CloseButton = AddCloseButton(panel);
  return sheet;
};

}
