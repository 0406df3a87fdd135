/*
 * Fills the account cards, the account dialogs and the save-progress settings with sample values,
 * and registers the results under preview names. `Registered` is built during static
 * initialization. Its functions do their work when they are called with a page to fill. The two
 * list previews share `AddList` for their column, while the dialogs go through `AddDialog`.
 * `Sample` is the one player behind the incentive, the saved dialogs and the creation date on the
 * cards.
 */
#include "drive/previews/Previews.h"
#include "mirel/screens/account/AccountInfoCard.h"
#include "mirel/screens/account/SignInSheet.h"
#include "mirel/screens/settings/SettingsSaveProgressController.h"
#include "mirel/services/values/Player.h"
#include "mirel/widgets/account/AccountModals.h"
#include "pelto/text/TextKeys.h"

namespace Drive {

namespace {

using namespace Mirel::Account;
using enum SocialLoginType;

const AccountSummary Sample{
    .PuzzlesSolved = 148, .ChamaStreak = 12, .Coins = 1240, .Level = 9, .DateCreated = DateTime(2026, 3, 5)};

Builder AddList(Builder& page) {
  auto list = page.Filling("Cards");
  list.Add<Column>(Column::Options{.Spacing = 20, .Padding = Margins::All(22), .ExpandWidth = true});
  return list;
}

void AddSaveProgressCards(Builder& page) {
  auto list = AddList(page);
  auto add = [&](Mirel::Settings::SignInState state) {
    list.Add(Mirel::Settings::SettingsSaveProgressTemplate).Show(state);
  };
  // The three cards go from no linked login, through one linked out of three, to three out of
  // three with a long address.
  add({.Supported = {GoogleSignIn, AppleSignIn}});
  add({.Supported = {GoogleSignIn, PlayGames, Facebook}, .Linked = {{PlayGames, "Anna"}}});
  add({.Supported = {GoogleSignIn, AppleSignIn, Facebook},
       .Linked = {{GoogleSignIn, "anna.van.der.merwe@example.com"}, {AppleSignIn, "Anna"}, {Facebook, "anna"}}});
}

void AddIncentive(Builder& page) {
  auto& parts = AddDialog(page, SaveAccountIncentiveModalTemplate).Parts;
  parts.Summary.Show(Sample);
  // The template's buttons are switched off by hand, because this preview has no other step that
  // picks the logins to offer.
  parts.PlayGamesButton->SetActive(false);
  parts.AppleLoginButton->SetActive(false);
}

void AddAccountCards(Builder& page) {
  auto list = AddList(page);
  // The first pass makes the current account and leaves it unselected. The second makes the remote
  // account and selects it. Both show the same date.
  for (bool isSaved : {false, true}) {
    auto& card = list.Add(AccountInfoCardTemplate);
    card.Init({.DateCreated = Sample.DateCreated}, Words(TextKey::switch_account_created_on));
    card.SetTitle(isSaved ? TextKey::switch_account_remote_account_title
                          : TextKey::switch_account_current_account_title);
    card.SelectCard(isSaved);
  }
}

const RegisterPreviews Registered{
    {"account-cards", AddAccountCards},
    {"account-found",
     [](Builder& page) { AddDialog(page, AccountSavedModalTemplate).Init(Sample, /*isLocal=*/false); }},
    {"account-incentive", AddIncentive},
    {"account-saved",
     [](Builder& page) { AddDialog(page, AccountSavedModalTemplate).Init(Sample, /*isLocal=*/true, "Anna"); }},
    {"settings-account", AddSaveProgressCards},
    {"sign-in", [](Builder& page) { AddDialog(page, SignInSheetTemplate); }},
};

}

}
