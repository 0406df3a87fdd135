#pragma once
#include "pelto/tabs/BaseTabBarItemController.h"

namespace Pelto {

struct ActiveTab {
  Ref<BaseTabBarItemController> BarItemController;
  Ref<BaseTabPageController> PageController;
};

class ITabBarControllerListener {
public:
  virtual ~ITabBarControllerListener() = default;
  virtual void OnActiveTabWillChange(const ActiveTab& /*current*/) {}
  virtual void OnActiveTabChanged(const ActiveTab& /*current*/) {}
};

class ITabBarItemContextProvider {
public:
  virtual ~ITabBarItemContextProvider() = default;
  virtual std::shared_ptr<ITabBarItemContext> GetContextForTab(BaseTabBarItemController&) = 0;
};

class ITabPageContextProvider {
public:
  virtual ~ITabPageContextProvider() = default;
  virtual std::shared_ptr<ITabPageContext> GetContextForTabPage(BaseTabPageController&) = 0;
};

// Pages may take long to load, so the player can start several changes. The latest one wins.
class BaseTabBarController : public Component {
public:
  std::vector<Ref<BaseTabBarItemController>> ItemControllers;
  Ref<Node> TabPageParent;

  struct Surroundings {
    Ref<ITabBarItemContextProvider> ItemContexts;
    Ref<ITabPageContextProvider> PageContexts;
    Ref<ITabBarControllerListener> Listener;
  };
  // Must be called once, before anything else. No tab is open before that, and none can be used.
  void Setup(Surroundings);
  void SetListener(Ref<ITabBarControllerListener> listener) { surroundings_.Listener = std::move(listener); }

  void ShowAndEnableTabs();
  void Show();
  void Hide();

  Task<> OnTabClick(Ref<BaseTabBarItemController>, bool forced);
  Task<> ForceUnselectTab();

  const ActiveTab& CurrentActiveTab() const { return currentActiveTab_; }
  bool ChangingTab() const { return bool(loadingPage_); }

  // Returns the first tab of this class: `bar.GetTab<ShopTab>().ForceClick()`
  template <std::derived_from<BaseTabBarItemController> T>
  T& GetTab() const;

protected:
  virtual bool CanChangeActiveTab() const { return true; }
  virtual void ActiveTabWillChange(BaseTabBarItemController*) {}
  // If the new page failed to load, `previous` is still the active tab.
  virtual void ActiveTabChanged(const ActiveTab& /*previous*/) {}
  virtual void OnShow() {}
  virtual void OnHide() {}
  virtual void OnStartPageLoad() {}
  virtual void OnEndPageLoad() {}  // called whether the page has loaded or not
  virtual void TabClicked(BaseTabBarItemController&, bool /*forced*/) {}

private:
  Task<> ChangeTab(Ref<BaseTabBarItemController>);
  Task<bool> LoadAndSwitch(Ref<BaseTabBarItemController>);
  Task<> SwitchTo(ActiveTab);
  void Announce(BaseTabBarItemController*);

  Surroundings surroundings_;
  ActiveTab currentActiveTab_;
  Ref<BaseTabPageController> loadingPage_;
  int changeCount_ = 0;
  bool showing_ = false;
};

struct TabDesign {
  std::string_view Icon;
  Words Title;
  Template<BaseTabPageController> Page;
};

// A tab bar that needs no Setup by its owner. It opens its first tab by itself.
class PlainTabBar : public BaseTabBarController {
protected:
  void Started() override;
};

template <std::derived_from<BaseTabBarItemController> T>
T& BaseTabBarController::GetTab() const {
  for (auto& item : ItemControllers)
    if (auto* tab = dynamic_cast<T*>(item.Get())) return *tab;
  throw std::logic_error(std::string("This bar has no tab of the kind ") + typeid(T).name());
}

}
