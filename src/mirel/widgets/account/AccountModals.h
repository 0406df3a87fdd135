#pragma once
#include "mirel/services/signin/LoginAccount.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"

namespace Mirel {
class FeedbackController;
}

namespace Mirel::Account {

// If the player signs in, `AccountSaved` follows.
LegacyModalSceneData SaveAccountIncentive();
// If `isLocal` is false, this account replaces the device's present one, and `name` opens the replaced one again. The
// result is empty if the player closes the dialog.
LegacyModalSceneData AccountSaved(const AccountSummary&, bool isLocal, const std::string& name);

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

  bool busy_ = false;  // the player is signing in, or has already decided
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
