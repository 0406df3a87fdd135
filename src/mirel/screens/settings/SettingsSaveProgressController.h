#pragma once
#include <map>
#include <set>

#include "mirel/services/Mirel.h"
#include "mirel/services/signin/SocialLoginType.h"
#include "pelto/app/IApplication.h"
#include "pelto/ui/Template.h"
#include "platform/object/Signal.h"

namespace Mirel {
class FeedbackController;
}

namespace Mirel::Settings {

struct SignInState {
  bool IsSaved() const;      // false if only a social network is linked
  std::string Name() const;  // the name that opens the account again, or empty if it isn't known yet
  TextKey Description() const;

  std::set<Account::SocialLoginType> Supported;
  std::map<Account::SocialLoginType, std::string> Linked;  // with the player's name at each network
};

class SettingsSaveProgressView : public Component {
public:
  // If the progress isn't saved at the first call, the card moves to the top of the list and stays there.
  void Show(const SignInState&);

  Signal<Account::SocialLoginType> OnTap;
  Ref<Node> Heading;

private:
  Ref<Node> card_;
};

extern const Template<SettingsSaveProgressView> SettingsSaveProgressTemplate;

// Links the account to a network or removes the link, one at a time.
class SettingsSaveProgressController : public Component {
public:
  SettingsSaveProgressController(IApplication&, SettingsSaveProgressView&, FeedbackController&);

  void UpdateLayout();

protected:
  void Created() override;

private:
  void OnSocialLoginButtonClick(Account::SocialLoginType);
  Task<> Link(Account::SocialLoginType);
  Task<> Unlink(Account::SocialLoginType);

  Ref<IApplication> application_;
  Ref<SettingsSaveProgressView> view_;
  Ref<FeedbackController> toast_;
  Task<> flow_ = Ready();
};

}
