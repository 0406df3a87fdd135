#include "pelto/tabs/BaseTabBarItemController.h"

#include "pelto/tabs/BaseTabBarController.h"

namespace Pelto {

void BaseTabBarItemController::Init(BaseTabBarController& bar, std::shared_ptr<ITabBarItemContext> context) {
  Listener = bar;
  BaseContext = std::move(context);
  TabButton->OnClick.Subscribe(*this, [this] { Click(false).Detach(); });
  if (TabDisabledButton) TabDisabledButton->OnClick.Subscribe(*this, [this] { OnDisabledTabClick(); });

  IsSelected = IsShowing = false;
  TabButton->SetSelected(false);
  OnUnselect();
  Unlock(false);
  OnHide();
  OnInit();
}

void BaseTabBarItemController::ShowAndEnable() {
  Show();
  Enable();
}

void BaseTabBarItemController::Show() {
  if (IsShowing || !CanShow()) return;
  OnShow();
  IsShowing = true;
}

void BaseTabBarItemController::Hide() {
  if (std::exchange(IsShowing, false)) OnHide();
}

void BaseTabBarItemController::Enable() {
  if (!IsUnlocked && CanEnable()) Unlock(true);
}

void BaseTabBarItemController::Disable() {
  if (IsUnlocked) Unlock(false);
}

void BaseTabBarItemController::Unlock(bool unlocked) {
  IsUnlocked = unlocked;
  TabButton->SetInteractable(unlocked);
  if (!TabDisabledButton) return;
  TabButton->Owner().SetActive(unlocked);
  TabDisabledButton->Owner().SetActive(!unlocked);
}

void BaseTabBarItemController::Select() {
  if (!IsUnlocked || !IsShowing || IsSelected) return;
  TabButton->SetSelected(true);
  OnSelect();
  IsSelected = true;
}

void BaseTabBarItemController::Unselect() {
  if (!IsUnlocked || !IsShowing || !std::exchange(IsSelected, false)) return;
  TabButton->SetSelected(false);
  OnUnselect();
}

Task<> BaseTabBarItemController::Click(bool forced) {
  if (!IsSelected) return Listener->OnTabClick(*this, forced);
  OnSelectedTabClick();
  return Ready();
}

}
