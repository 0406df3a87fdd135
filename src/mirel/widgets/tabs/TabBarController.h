/*
 * Joins the tab buttons, their sliding motion and the controller that decides when a page may
 * change. The controller passes showing and hiding on to the motion, and the buttons hold the lock
 * state that the banner choice reads.
 */
#pragma once
#include <span>

#include "mirel/widgets/tabs/Tab.h"
#include "pelto/tabs/BaseTabBarController.h"
#include "platform/motion/Motion.h"

namespace Mirel::Tabs {

class TabButtonController : public BaseTabBarItemController {
public:
  static TabButtonController& Add(Builder& row, const Tab&);

  void Refresh(IGenericSceneManager&);
  void ShowMarks(TabMark, bool locked);
  bool IsLocked() const { return locked_; }

  Tabs::Tab Tab;

protected:
  void OnSelect() override;

private:
  Ref<Node> icon_, dot_, news_, free_, lock_;
  // Holds the answer of the last Refresh, so it can be older than the state of the scene.
  bool locked_ = false;
};

class TabBarVfx : public Component {
public:
  static constexpr float HideYPosition = -250;

  void Show();
  void Hide();

private:
  Motion tween_;
};

// The bar ignores presses while the page changes.
class TabBarController : public BaseTabBarController {
public:
  // A bar with only one tab is hidden and takes no room.
  static TabBarController& Add(Builder& column, std::span<const Tab>, Node& pageParent);

  void Init(TabScene&);
  void Refresh();
  TabButtonController* GetButton(TabSelect) const;  // null if the bar lacks the tab

  Ref<TabBarVfx> Vfx;

protected:
  // False from ActiveTabWillChange to ActiveTabChanged, so a second change can't begin inside the
  // first.
  bool CanChangeActiveTab() const override { return !isChangingTab_; }
  void ActiveTabWillChange(BaseTabBarItemController*) override;
  void ActiveTabChanged(const ActiveTab&) override;
  void TabClicked(BaseTabBarItemController&, bool forced) override;
  void OnShow() override { Vfx->Show(); }
  void OnHide() override { Vfx->Hide(); }

private:
  // In the order of the tabs given to Add; GetButton returns the first match.
  std::vector<Ref<TabButtonController>> buttons_;
  Ref<TabScene> scene_;
  bool isChangingTab_ = false;
};

}
