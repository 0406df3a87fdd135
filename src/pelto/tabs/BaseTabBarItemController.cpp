/*
 * Keeps the state of one tab in a bar: whether it is showing, unlocked and selected. Init must run
 * first, because it stores the bar and the context, connects the buttons and puts the item into
 * its hidden, locked, unselected state. After that, each change passes through a small guarded
 * method that updates a flag, the button and a virtual hook together, so a repeated call does
 * nothing. A click doesn't select the item here: Click hands it to the bar, and Select and
 * Unselect are private methods that the bar can reach as a friend.
 */
#include "pelto/tabs/BaseTabBarItemController.h"

#include "pelto/tabs/BaseTabBarController.h"

namespace Pelto {

// The context is stored before any hook runs, so OnUnselect, OnHide and OnInit can already use it.
// A second call would subscribe the click handlers again.
void BaseTabBarItemController::Init(BaseTabBarController& bar, std::shared_ptr<ITabBarItemContext> context) {
  bar_ = bar;
  BaseContext = std::move(context);
  // The handler can't wait for the task that Click returns, so it detaches it. A player's click
  // passes false, while ForceClick passes true.
  TabButton->OnClick.Subscribe(*this, [this] { Click(false).Detach(); });
  // The second button is optional. It takes the clicks while the tab is locked, because Unlock
  // then hides TabButton.
  if (TabDisabledButton) TabDisabledButton->OnClick.Subscribe(*this, [this] { OnDisabledTabClick(); });

  // The reset calls the hooks and Unlock directly. Unselect, Disable and Hide would return early
  // here, since their flags are already false, and the visuals would keep whatever state they were
  // created with.
  selected_ = showing_ = false;
  TabButton->SetSelected(false);
  OnUnselect();
  Unlock(false);
  OnHide();
  // Comes last, so that a subclass starts from the finished reset state and its own changes aren't
  // overwritten by OnUnselect or OnHide.
  OnInit();
}

// The two steps check their conditions separately. If CanShow() refuses, the item stays hidden but
// Enable can still unlock it.
void BaseTabBarItemController::ShowAndEnable() {
  Show();
  Enable();
}

// CanShow() is asked only when the item is hidden. If it refuses, nothing is remembered, so the
// caller must call Show again once the condition has changed.
void BaseTabBarItemController::Show() {
  if (showing_ || !CanShow()) return;
  OnShow();
  // Set after the hook, so Showing() is still false while OnShow runs.
  showing_ = true;
}

void BaseTabBarItemController::Hide() {
  // The exchange clears the flag and tells whether it was set, so OnHide runs once for each time
  // the item was shown. Unlike in Show, the flag has already changed when the hook runs. Neither
  // selected_ nor unlocked_ is touched.
  if (std::exchange(showing_, false)) OnHide();
}

// CanEnable() can refuse to unlock, but Disable has no such check, so locking is possible at any
// time.
void BaseTabBarItemController::Enable() {
  if (!unlocked_ && CanEnable()) Unlock(true);
}

void BaseTabBarItemController::Disable() {
  if (unlocked_) Unlock(false);
}

// Writes the state without a guard, which lets Init force the locked look even though unlocked_ is
// already false. Enable and Disable do the check for a real change themselves.
void BaseTabBarItemController::Unlock(bool unlocked) {
  unlocked_ = unlocked;
  TabButton->SetInteractable(unlocked);
  // Without a second button, TabButton stays in place and merely stops reacting. With one, exactly
  // one of the two owners is set active: unlocked = false turns TabButton's owner off and the
  // other one on.
  if (!TabDisabledButton) return;
  TabButton->Owner().SetActive(unlocked);
  TabDisabledButton->Owner().SetActive(!unlocked);
}

// An item can be selected only while it is both unlocked and showing; otherwise the call is
// ignored without a result. A caller that needs to know must read Selected() afterwards.
void BaseTabBarItemController::Select() {
  if (!unlocked_ || !showing_ || selected_) return;
  TabButton->SetSelected(true);
  OnSelect();
  // Set after the hook, so Selected() is still false inside OnSelect.
  selected_ = true;
}

void BaseTabBarItemController::Unselect() {
  // The exchange stands last because || stops at the first true part: selected_ is cleared only if
  // the item is unlocked and showing. Call this before Disable or Hide, since after them it leaves
  // the selection as it is.
  if (!unlocked_ || !showing_ || !std::exchange(selected_, false)) return;
  TabButton->SetSelected(false);
  OnUnselect();
}

// An unselected tab leaves the decision to the bar, and the caller gets the bar's task to wait
// for. For a selected tab, forced makes no difference: only the hook runs and the returned task is
// already complete.
Task<> BaseTabBarItemController::Click(bool forced) {
  if (!selected_) return bar_->OnTabClick(*this, forced);
  OnSelectedTabClick();
  return Ready();
}

}
