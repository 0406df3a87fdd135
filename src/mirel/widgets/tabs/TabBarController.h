#pragma once
#include <span>

#include "mirel/widgets/tabs/Tab.h"
#include "pelto/tabs/BaseTabBarController.h"
#include "platform/motion/Motion.h"

namespace Mirel::Tabs {

// The button of one tab, with its mark and its lock.
class TabButtonController : public BaseTabBarItemController {
public:
  static TabButtonController& Add(Builder& row, const Tab&);

  void Refresh(IGenericSceneManager&);  // asks the tab for its mark and its lock
  void ShowMarks(TabMark, bool locked);
  bool IsLocked() const { return locked_; }

  Tabs::Tab Tab;

protected:
  void OnSelect() override;

private:
  Ref<Node> icon_, dot_, news_, free_, lock_;
  bool locked_ = false;
};

// Slides the bar on its node in and out.
class TabBarVfx : public Component {
public:
  static constexpr float HideYPosition = -250;

  void Show();
  void Hide();

private:
  Motion tween_;
};

// The bar at the foot of the tab scene. A tap during a change of tabs is dropped.
class TabBarController : public BaseTabBarController {
public:
  // For templates. A bar with a single tab is not seen and takes no room.
  static TabBarController& Add(Builder& column, std::span<const Tab>, Node& pageParent);

  void Init(TabScene&);
  void Refresh();                                   // every button's mark and lock
  TabButtonController* GetButton(TabSelect) const;  // null if the bar lacks that tab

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
