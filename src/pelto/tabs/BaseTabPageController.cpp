/*
 * Wraps a page's asynchronous hooks so that the active flag changes only after the hook has
 * finished. A page counts as active from the end of OnShow until the end of OnHide or
 * OnWillDestroy. The methods don't check the order of calls or the current flag, so the caller
 * must keep to the order given in the header.
 */
#include "pelto/tabs/BaseTabPageController.h"

namespace Pelto {

// The context is stored before OnInit starts, so the hook can use Context(). The task completes
// only when the loading in OnInit has, and the caller should wait for it before Show.
Task<> BaseTabPageController::Init(std::shared_ptr<ITabPageContext> context) {
  BaseContext = std::move(context);
  co_await OnInit();
}

Task<> BaseTabPageController::Show() {
  co_await OnShow();
  // Active() stays false while OnShow is still running, for instance during an opening animation.
  active_ = true;
}

Task<> BaseTabPageController::Hide() {
  co_await OnHide();
  // The page still counts as active while OnHide runs, so code that checks Active() during that
  // time sees true.
  active_ = false;
}

// Clears the flag too, so a page that is destroyed without a Hide doesn't stay active. The
// destruction itself is left to the caller, who should wait for this task first.
Task<> BaseTabPageController::WillDestroy() {
  co_await OnWillDestroy();
  active_ = false;
}

}
