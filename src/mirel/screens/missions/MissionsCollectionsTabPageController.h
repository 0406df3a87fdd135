/*
 * Declares the page with the missions and collection sub tabs, which keeps the dot on its sub tab
 * bar up to date.
 */
#pragma once
#include "mirel/widgets/tabs/SubTabBarController.h"

namespace Mirel::Missions {

class MissionsCollectionsTabPageController : public Tabs::TabPage {
public:
  /* Positions in the list that the template gives to Bar. */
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
