#pragma once
#include <span>

#include "mirel/widgets/tabs/Tab.h"
#include "pelto/tabs/BaseTabBarController.h"
#include "platform/motion/Motion.h"

namespace Mirel::Tabs {

// The button of a tab, with its mark and its lock.
class TabButtonController : public BaseTabBarItemController {
public:
  static TabButtonController& Add(Builder& row, const Tab&);

  void Refresh(IGenericSceneManager&);  // updates the mark and the lock
  void ShowMarks(TabMark, bool locked);
  bool IsLocked() const { return locked_; }

  Tabs::Tab Tab;

protected:
  void OnSelect() override;

private:
  Ref<Node> icon_, dot_, news_, free_, lock_;
  bool locked_ = false;
};

// Moves the bar on this node in and out.
class TabBarVfx : public Component {
public:
  static constexpr float HideYPosition = -250;

  void Show();
  void Hide();

private:
  Motion tween_;
};

// The bar at the bottom of the tab scene. It ignores presses while the page changes.
class TabBarController : public BaseTabBarController {
public:
  // Used by templates. A bar with only one tab is hidden and takes no room.
  static TabBarController& Add(Builder& column, std::span<const Tab>, Node& pageParent);

  void Init(TabScene&);
  void Refresh();                                   // updates the marks and locks of all buttons
  TabButtonController* GetButton(TabSelect) const;  // returns null if the bar doesn't have the tab

  Ref<TabBarVfx> Vfx;

protected:
  bool CanChangeActiveTab() const override { return !isChangingTab_; }
  void ActiveTabWillChange(BaseTabBarItemController*) override;
  void ActiveTabChanged(const ActiveTab&) override;
  void TabClicked(BaseTabBarItemController&, bool forced) override;
  void OnShow() override { Vfx->Show(); }
  void OnHide() override { Vfx->Hide(); }

private:
  std::vector<Ref<TabButtonController>> buttons_;
  Ref<TabScene> scene_;
  bool isChangingTab_ = false;
};

}
