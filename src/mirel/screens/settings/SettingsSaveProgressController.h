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

// The networks by which the player can sign in here, and those of them that are linked.
struct SignInState {
  bool IsSaved() const;      // a social account alone doesn't count
  std::string Name() const;  // opens the game again; empty if it isn't known yet
  TextKey Description() const;

  std::set<Account::SocialLoginType> Supported;
  std::map<Account::SocialLoginType, std::string> Linked;  // with the player's name there
};

// The card with a button for each network.
class SettingsSaveProgressView : public Component {
public:
  // Builds it anew. If progress isn't saved the first time, it moves to the top of its list and stays there.
  void Show(const SignInState&);

  Signal<Account::SocialLoginType> OnTap;
  Ref<Node> Heading;

private:
  Ref<Node> card_;
};

extern const Template<SettingsSaveProgressView> SettingsSaveProgressTemplate;

// Links the account to a network, or unlinks it, one at a time.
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
