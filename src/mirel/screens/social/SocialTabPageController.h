/*
 * Declares the social page, with its sub tabs and profile creation, and the page that names the
 * level needed to unlock it.
 */
#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/tabs/Tab.h"

namespace Mirel::Tabs {
class SubTabBarController;
}

namespace Mirel::Social {

class CreateProfileController;

class SocialTabPageController : public Tabs::TabPage {
public:
  /* The values follow the order in which SocialTabPageTemplate lists the sub tabs. They are passed
     to Open and ShowDot, so both lists should change together. */
  enum SubTab { Feed, Friends, Profile };

  TabPageIdentifier Identifier() const override { return TabPageIdentifier::Social; }

  Ref<Tabs::SubTabBarController> TabBarController;
  /* Shown in place of the sub tabs until the player has a profile. */
  Ref<CreateProfileController> CreateProfileModal;

protected:
  Task<> OnInit() override;

private:
  void OpenFirstPage();
  void WatchMarks();
  void UpdateMarks();
};

class SocialLockedTabPageController : public Tabs::TabPage {
public:
  TabPageIdentifier Identifier() const override { return TabPageIdentifier::SocialLocked; }
  void ShowLevel(int levelToUnlock);

  Ref<TextController> LevelToUnlockText;
  Ref<ButtonController> ConfirmButton;

protected:
  Task<> OnInit() override;
};

extern const Template<SocialTabPageController> SocialTabPageTemplate;
extern const Template<SocialLockedTabPageController> SocialLockedTabPageTemplate;

}
