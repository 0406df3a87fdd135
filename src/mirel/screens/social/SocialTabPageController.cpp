/*
 * Runs the social page and the page shown in its place while it is locked. The social page first
 * asks for a profile if there is none, then opens the sub tab that the layout calls for. Changes
 * in the piggy bank, profile and followers update its marks.
 */
#include "mirel/screens/social/SocialTabPageController.h"

#include "mirel/screens/social/profile/CreateProfileController.h"
#include "mirel/services/coins/PiggyBankService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/social/ProfileService.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/tabs/SubTabBarController.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Social {

Task<> SocialTabPageController::OnInit() {
  TabBarController->Init(Scene());
  // This sets the dots on the sub tab bar, so it follows the bar's Init.
  WatchMarks();
  if (Scene().GetService<ProfileService>().HasCreatedProfile()) {
    OpenFirstPage();
    return Ready();
  }

  // The sub tabs stay hidden until the profile has been created, when OpenFirstPage decides
  // whether to show them.
  TabBarController->Buttons->SetActive(false);
  Scene().PlaySound("open");
  CreateProfileModal->Show(Scene(), [this] { OpenFirstPage(); });
  return Ready();
}

void SocialTabPageController::OpenFirstPage() {
  auto layout = Scene().GetService<Config::ConfigService>().Config().Social.LayoutType;
  bool allTabs = layout == Wire::SocialLayoutType::AllTabs;
  CreateProfileModal->Owner().SetActive(false);
  TabBarController->Buttons->SetActive(allTabs);
  // With any layout but AllTabs, the profile is the one page opened and there are no buttons to
  // leave it.
  TabBarController->Open(allTabs ? Feed : Profile).Detach();
}

void SocialTabPageController::WatchMarks() {
  auto& profiles = Scene().GetService<ProfileService>();
  auto& bank = Scene().GetService<Coins::PiggyBankService>();
  for (auto* change : {&bank.OnUpdate, &profiles.OnMyProfileSet, &profiles.OnFollowerCountHistoryChange})
    change->Subscribe(*this, [this] { UpdateMarks(); });
  // The signals report later changes, so the present state needs a first update.
  UpdateMarks();
}

void SocialTabPageController::UpdateMarks() {
  TabBarController->ShowDot(Feed, Scene().GetService<Coins::PiggyBankService>().IsFull());
  TabBarController->ShowDot(Profile, Scene().GetService<ProfileService>().HasNewFollowers());
  Scene().TabBar->Refresh();
}

Task<> SocialLockedTabPageController::OnInit() {
  ShowLevel(Scene().GetService<Config::ConfigService>().Config().Global.ModalSocial.LevelToShow);
  ConfirmButton->SetClick([this] { Scene().CheckPreviousTab().Detach(); });
  return Ready();
}

void SocialLockedTabPageController::ShowLevel(int levelToUnlock) {
  LevelToUnlockText->SetText(Filled(TextKey::social_feed_new_block_modal_text_1, levelToUnlock));
}

}
