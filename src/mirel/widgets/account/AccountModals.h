#pragma once
#include "mirel/services/signin/LoginAccount.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel {
class FeedbackController;
}

namespace Mirel::Account {

// Only their buttons close these two.

// Invites the player to sign in. After a success `AccountSaved` follows.
LegacyModalSceneData SaveAccountIncentive();
// Shows the account that the player has after signing in: the device's own, or the saved one that will replace it.
// `name` opens the device's own again. It answers with a result if the player agrees by OK, and with none if he closes
// it.
LegacyModalSceneData AccountSaved(const AccountSummary&, bool isLocal, const std::string& name);

// What a player has achieved, in four numbers.
struct SummaryLabels {
  void Show(const AccountSummary&) const;

  Ref<TextController> Puzzles, Level, Streak, Coins;
};

class SaveAccountIncentiveModal : public Dialogs::BaseLegacyModal {
public:
  void Init();
  void DidShow() override;

  struct {
    SummaryLabels Summary;
    Ref<ButtonController> GoogleSignInButton, PlayGamesButton, AppleLoginButton, CloseButton, DontAskButton;
    Ref<FeedbackController> Toast;
  } Parts;

private:
  void Offer(ButtonController&, SocialLoginType);
  Task<> DoLogin(SocialLoginType);
  void Decline(bool dontAsk);

  bool busy_ = false;  // a sign-in is under way, or the dialog has its answer
};

class AccountSavedModal : public Dialogs::BaseLegacyModal {
public:
  void Init(const AccountSummary&, bool isLocal, const std::string& name = {});

  struct {
    Ref<TextController> Title, Description, CurrentAccount, CreationDate;
    SummaryLabels Summary;
    Ref<ButtonController> OkButton, CloseButton;
  } Parts;
};

extern const Template<SaveAccountIncentiveModal> SaveAccountIncentiveModalTemplate;
extern const Template<AccountSavedModal> AccountSavedModalTemplate;

}
