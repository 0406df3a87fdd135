/*
 * Declares the base of a tab's entry in the bar, with the state, the guarded changes and the hooks
 * that a concrete tab overrides. Outside code shows, hides, enables and disables an item through
 * the public methods, while selection is left to the bar. The public methods aren't virtual, so a
 * subclass can add behavior through the hooks but can't bypass the flags. TabBarItemController
 * adds typed access to the context that Init stores.
 */
#pragma once
#include "pelto/design/DsButton.h"
#include "pelto/tabs/BaseTabPageController.h"
#include "pelto/ui/Template.h"

namespace Pelto {

// A declaration is enough for the reference and the friend below. The .cpp file includes the full
// class because it calls the bar.
class BaseTabBarController;

// Carries no data itself. The virtual destructor makes the type polymorphic, which the
// dynamic_cast in TabBarItemController::Context() requires.
class ITabBarItemContext {
public:
  virtual ~ITabBarItemContext() = default;
};

// Showing, unlocked and selected are separate flags: an item can be unlocked while hidden, for
// example. Only selecting and unselecting depend on the other two.
class BaseTabBarItemController : public Component {
public:
  // TabButton must be set before Init, which uses it without a check. TabDisabledButton may be
  // left empty.
  Ref<DsButton> TabButton, TabDisabledButton;
  Template<BaseTabPageController> TabPageControllerTemplate;

  bool Selected() const { return selected_; }
  bool Unlocked() const { return unlocked_; }
  bool Showing() const { return showing_; }

  // Must come before the other calls, because they rely on the bar and the reset state that it
  // sets up.
  void Init(BaseTabBarController&, std::shared_ptr<ITabBarItemContext>);
  void ShowAndEnable();
  void Show();
  void Hide();
  void Enable();
  void Disable();
  // The flag goes through Click to the bar's OnTabClick. If the tab is already selected, the bar
  // isn't asked and only OnSelectedTabClick runs.
  Task<> ForceClick() { return Click(true); }  // opens the tab even if the player can't

  virtual void ShowNotification(int /*amount*/) {}
  virtual void HideNotification() {}

protected:
  // Runs once at the end of each Init, when the context is available and the item is hidden,
  // locked and unselected.
  virtual void OnInit() {}
  virtual void OnShow() {}
  // Init also calls this, without an earlier OnShow, to set the starting look. An override must
  // cope with an item that was never shown.
  virtual void OnHide() {}
  virtual void OnSelect() {}
  // Like OnHide, this also runs during Init, before OnInit. It must not depend on anything that
  // OnInit or OnSelect prepares.
  virtual void OnUnselect() {}
  virtual void OnDisabledTabClick() {}
  virtual void OnSelectedTabClick() {}
  // This and CanEnable are asked at the moment of Show or Enable. A later change of the answer
  // doesn't hide or lock the item by itself.
  virtual bool CanShow() const { return true; }
  virtual bool CanEnable() const { return true; }

  // Empty until Init. The shared pointer keeps the context alive for as long as the item holds it.
  std::shared_ptr<ITabBarItemContext> BaseContext;

private:
  // Lets the bar call Select, Unselect and Click, which stay hidden from other code so that the
  // selection is changed in one place.
  friend class BaseTabBarController;
  void Select();
  void Unselect();
  void Unlock(bool);
  Task<> Click(bool forced);

  Ref<BaseTabBarController> bar_;
  // Each flag is written next to the visual change that belongs to it. Setting one directly would
  // let the buttons and the hooks fall out of step with it.
  bool selected_ = false, unlocked_ = false, showing_ = false;
};

// The constraint makes the compiler reject a T that doesn't publicly derive from
// ITabBarItemContext.
template <std::derived_from<ITabBarItemContext> T>
class TabBarItemController : public BaseTabBarItemController {
protected:
  // Use this only after Init, because BaseContext is dereferenced without a check. Init accepts
  // any ITabBarItemContext, so the real type is checked here: if it isn't a T, the cast to a
  // reference throws std::bad_cast.
  T& Context() const { return dynamic_cast<T&>(*BaseContext); }
};

}
