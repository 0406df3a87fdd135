/*
 * Builds the node trees of the two account dialogs and stores in `Parts` the controls that the
 * dialogs use later. Both put an icon and texts above a summary card, with the buttons below it,
 * and they share the helpers for the card. The numbers are still empty here: each dialog's Init
 * fills them in and sets the clicks, so a dialog must be initialised before it is of use.
 */
#include "mirel/widgets/account/AccountModals.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Account {

using namespace Dialogs;

namespace {

// Adds an icon, a number and a label below each other, and returns the number, since only that is
// filled in later. Each column starts at width 0 and grows with the same weight, so a long number
// doesn't take room from the others.
TextController& Number(Builder& row, std::string name, std::string_view icon, std::string_view color, TextKey label) {
  auto column = row.Column({.Width = 0, .Grow = 1, .Spacing = 2, .Members = Align::Top});
  column.Row({.Stretch = false}).Icon(icon, 36, color);
  auto& number = column.Text("heading", "");
  number.Owner().Name = std::move(name);
  column.Text("small", label);
  return number;
}

// Returns the inner panel, so that what is added next lands inside the card. The outer column only
// adds the space above it.
Builder SummaryCard(Builder& panel) {
  return panel.Column({.Padding = {.Top = 6}}).Panel("card", {.Spacing = 4, .Padding = Margins::Of(10, 16)});
}

SummaryLabels Summary(Builder& card) {
  auto row = card.Row({.Padding = {.Top = 10}});
  // Entries in braces are evaluated from first to last, so the columns appear in the order in
  // which they are written here.
  return {.Puzzles = Number(row, "SummaryPuzzles", "check", "ok", TextKey::puzzle_complete_total_played),
          .Level = Number(row, "SummaryLevel", "star", "xp", TextKey::level_name),
          .Streak = Number(row, "SummaryStreak", "flame", "flame", TextKey::flame_days_burning),
          .Coins = Number(row, "SummaryCoins", "coin", "coin", TextKey::shop_tab)};
}

}

const Template<SaveAccountIncentiveModal> SaveAccountIncentiveModalTemplate =
    [](Builder& ui) -> SaveAccountIncentiveModal& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<SaveAccountIncentiveModal>();
  auto& parts = dialog.Parts;
  DialogIcon::Add(panel, "person", "brand");
  panel.Text("heading", TextKey::save_account_title);
  DialogMessage(panel, TextKey::save_account_description);

  auto card = SummaryCard(panel);
  card.Text("strong", TextKey::save_account_current_stats);
  parts.Summary = Summary(card);

  auto buttons = panel.Column({.Spacing = 14, .Padding = {.Top = 10}});
  // Of the three networks, only this one also answers to Enter.
  parts.GoogleSignInButton =
      Clickable("WebAccount", buttons.Button("Primary", TextKey::save_account_google_button), {Key::Enter});
  parts.PlayGamesButton = Clickable("GamesAccount", buttons.Button("Ghost", TextKey::save_account_google_play_button));
  parts.AppleLoginButton = Clickable("DeviceAccount", buttons.Button("Ghost", TextKey::save_account_apple_button));
  // This choice is a line of text in a pressable area, so the click belongs to the area's control
  // and not to the text.
  auto dontAsk = buttons.Pressable("Clear", {.Height = 44});
  dontAsk.Text("pill", TextKey::save_account_dont_ask, {.Color = "soft"});
  parts.DontAskButton = Clickable("DontAsk", dontAsk.Control());

  parts.CloseButton = AddCloseButton(panel);
  // DoLogin reports a failed login here, while the dialog stays open.
  parts.Toast = FeedbackController::Add(panel);
  return dialog;
};

const Template<AccountSavedModal> AccountSavedModalTemplate = [](Builder& ui) -> AccountSavedModal& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<AccountSavedModal>();
  auto& parts = dialog.Parts;
  DialogIcon::Add(panel, "person-check", "ok");
  // This title and the texts below are those for a local account. Init sets them again, as the
  // dialog may also show an account from the server.
  parts.Title = panel.Text("heading", TextKey::switch_account_saved_title);
  parts.Description = DialogMessage(panel, TextKey::switch_account_saved_description);

  auto card = SummaryCard(panel);
  parts.CurrentAccount = card.Text("strong", TextKey::switch_account_current);
  // The text has a place for the date, which Init supplies as a variable.
  parts.CreationDate = card.Text("small", TextKey::switch_account_created_on);
  parts.Summary = Summary(card);

  // Has no key yet, because Init adds Enter only if pressing OK can't cost the player an account.
  parts.OkButton = Clickable(
      "Ok", DialogButtons(panel).Button("Primary", {.Text = TextKey::switch_account_saved_ok_button, .Grow = 1}));
  parts.CloseButton = AddCloseButton(panel);
  return dialog;
};

}
