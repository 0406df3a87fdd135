/*
 * Declares the page that joins the piggy bank, the list of posts and a note for an empty feed; the
 * template sets its public references before OnInit uses them.
 */
#pragma once
#include "mirel/services/social/Profiles.h"
#include "mirel/widgets/tabs/Tab.h"

namespace Mirel::Tabs {
class TabBarVfx;
}

namespace Mirel::Social {

class FeedListController;
class PiggyBankBarController;

// The posts are fetched at each visit.
class FeedTabPageController : public Tabs::TabPage {
public:
  TabPageIdentifier Identifier() const override { return TabPageIdentifier::Feed; }

  Ref<PiggyBankBarController> PiggyBank;
  Ref<FeedListController> List;
  Ref<Node> EmptyNote;

protected:
  Task<> OnInit() override;
  // Without this, a page destroyed during the tutorial would leave the tab bar hidden.
  void Destroyed() override { ShowTabBar(); }

private:
  Task<> GetFeed();
  void BuildFeed(const std::vector<Post>&);
  void OpenTutorial();
  void ShowTabBar();

  Ref<Tabs::TabBarVfx> hiddenTabBar_;  // set while the tutorial is open
};

extern const Template<FeedTabPageController> FeedTabPageTemplate;

}
