#pragma once
#include "mirel/widgets/tabs/SubTabBarController.h"

namespace Mirel::Missions {

// The missions tab. It has a page for the missions, which is open first, and one for the collection of badges.
class MissionsCollectionsTabPageController : public Tabs::TabPage {
public:
  static constexpr int MissionsIndex = 0, CollectionIndex = 1;

  TabPageIdentifier Identifier() const override { return TabPageIdentifier::MissionsCollection; }

  Ref<Tabs::SubTabBarController> Bar;

protected:
  Task<> OnInit() override;
  Task<> OnShow() override;

private:
  void ShowMarks();
  void OpenBadgesTutorial();
};

extern const Template<MissionsCollectionsTabPageController> MissionsCollectionsTemplate;

}
