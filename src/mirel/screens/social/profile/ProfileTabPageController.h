/*
 * Declares the tab page of the player's own profile. The template builds the widgets and fills
 * Parts, OnInit loads the profile, and the private methods then handle the lists, the editor and
 * the purchases.
 */
#pragma once
#include "mirel/services/social/ProfileService.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/tabs/Tab.h"

namespace Mirel {
class FeedbackController;
class SceneFadeVfx;
}

namespace Mirel::Social {

class ProfileController;

// The profile is fetched at each visit, and the page is hidden until then.
class ProfileTabPageController : public Tabs::TabPage {
public:
  TabPageIdentifier Identifier() const override { return TabPageIdentifier::Profile; }

  // Filled by ProfileTabPageTemplate. The methods use these references without testing them, so
  // the template must set each one before OnInit runs.
  struct {
    Ref<ProfileController> Profile;
    Ref<ButtonController> EditButton;
    Ref<Node> FollowersGreenNotification;
    Ref<FeedbackController> Toast;
    Ref<SceneFadeVfx> SceneFade;
  } Parts;

protected:
  Task<> OnInit() override;

private:
  using ListCall = Task<ServiceResponse<ProfileList>> (ProfileService::*)();

  Task<> GetProfile();
  void ShowOnboardingModal();
  void InitScreenData();
  void UpdateScreenData();
  Task<> OpenList(ListCall, TextKey title);

  Task<> OpenEditor();
  void OnProfileUpdated();
  void OnPurchaseAvatar(const AvatarProduct&);
  void PurchaseAvatarSubmit(const AvatarProduct&);
  Task<ServiceResponse<>> Purchase(Guid avatar);

  // Set at the start of OnInit, before the fetch that needs it.
  Ref<ProfileService> profiles_;
};

extern const Template<ProfileTabPageController> ProfileTabPageTemplate;

}
