/*
 * Runs a tab bar whose pages load asynchronously. A click leads through ChangeTab to
 * LoadAndSwitch, which announces the change, creates and prepares the page, and hands it to
 * SwitchTo. That closes the old page and shows the new one. Another change can begin at each
 * co_await, so the code checks loadingPage_, currentActiveTab_ and changeCount_ after waiting.
 */
#include "pelto/tabs/BaseTabBarController.h"

#include "platform/object/Guarded.h"

namespace Pelto {

namespace {

// Waits for a page's hook. If it fails, that is logged and the change goes on.
Task<> InAnyCase(Task<> step) {
  try {
    co_await step;
  } catch (...) { Log::Exception(std::current_exception(), "A tab page failed"); }
}

// The page is destroyed without waiting for WillDestroy to finish.
void Remove(Ref<BaseTabPageController> page) {
  if (!page) return;
  InAnyCase(page->WillDestroy()).Detach();
  page->Owner().Destroy();
}

}

void BaseTabBarController::Setup(Surroundings around) {
  surroundings_ = std::move(around);
  for (auto& item : ItemControllers)
    item->Init(*this, surroundings_.ItemContexts ? surroundings_.ItemContexts->GetContextForTab(*item) : nullptr);
  // Called directly, because Hide() does nothing while showing_ is false.
  OnHide();
}

void BaseTabBarController::ShowAndEnableTabs() {
  if (showing_) return;
  for (auto& item : ItemControllers) item->ShowAndEnable();
  OnShow();
  showing_ = true;
}

void BaseTabBarController::Show() {
  if (showing_) return;
  for (auto& item : ItemControllers) item->Show();
  OnShow();
  showing_ = true;
}

void BaseTabBarController::Hide() {
  if (!std::exchange(showing_, false)) return;
  OnHide();
  for (auto& item : ItemControllers) item->Hide();
}

Task<> BaseTabBarController::OnTabClick(Ref<BaseTabBarItemController> item, bool forced) {
  // The click is reported even if the tab can't be changed now.
  TabClicked(*item, forced);
  return CanChangeActiveTab() ? ChangeTab(item) : Ready();
}

void BaseTabBarController::Announce(BaseTabBarItemController* next) {
  ActiveTabWillChange(next);
  if (surroundings_.Listener) surroundings_.Listener->OnActiveTabWillChange(currentActiveTab_);
  if (currentActiveTab_.PageController) InAnyCase(currentActiveTab_.PageController->WillHide()).Detach();
}

// A change that fails is also reported as ended, unless a later one has begun. That one will report its own end.
Task<> BaseTabBarController::ChangeTab(Ref<BaseTabBarItemController> item) {
  int change = ++changeCount_;
  std::exception_ptr failure;
  try {
    // On success SwitchTo has done the reporting.
    if (co_await LoadAndSwitch(item)) co_return;
  } catch (...) { failure = std::current_exception(); }
  // If tab A is clicked and then tab B, A's change has number 1 and the count is 2, so A's end
  // isn't reported.
  if (!Gone() && change == changeCount_) ActiveTabChanged(currentActiveTab_);
  if (failure) std::rethrow_exception(failure);
}

// Returns false if the page was destroyed while it loaded.
Task<bool> BaseTabBarController::LoadAndSwitch(Ref<BaseTabBarItemController> item) {
  if (!item->TabPageControllerTemplate)
    throw std::logic_error("tabBarItem não implementa nenhum dos tipos de carregamento de tab page");
  Announce(item.Get());
  // Drops the page of an earlier change. Its LoadAndSwitch then finds its reference empty and
  // returns false.
  Remove(std::exchange(loadingPage_, nullptr));

  struct Load {  // when this is destroyed, the page has become the open one or is removed
    BaseTabBarController& Bar;
    Ref<BaseTabPageController> Page;
    ~Load() {
      if (Page && Bar.loadingPage_ == Page) Remove(std::exchange(Bar.loadingPage_, nullptr));
      if (!Bar.Gone()) Guarded("A tab bar could not end its loading", [this] { Bar.OnEndPageLoad(); });
    }
  } load{*this};
  OnStartPageLoad();
  auto& page = load.Page;
  page = loadingPage_ = item->TabPageControllerTemplate.Under(*TabPageParent);

  co_await page->Init(surroundings_.PageContexts ? surroundings_.PageContexts->GetContextForTabPage(*page) : nullptr);
  // The page may have been destroyed during Init, so the reference is checked after each wait.
  if (page) co_await page->WillShow();
  if (!page) co_return false;
  // From here on the page counts as open. Otherwise the destructor of Load would remove it.
  loadingPage_ = nullptr;
  co_await SwitchTo({item, page});
  co_return true;
}

Task<> BaseTabBarController::SwitchTo(ActiveTab next) {
  // Set before the first wait, so that a later change finds this page as the one to close.
  auto previous = std::exchange(currentActiveTab_, next);
  for (auto& item : ItemControllers) item->Unselect();
  if (next.BarItemController) next.BarItemController->Select();
  if (previous.PageController) co_await InAnyCase(previous.PageController->Hide());
  Remove(previous.PageController);
  // While the old page was hiding, a later change may have replaced and removed this one.
  if (next.PageController && currentActiveTab_.PageController == next.PageController)
    co_await InAnyCase(next.PageController->Show());

  // Only the change whose page is still active reports. After ForceUnselectTab both sides are
  // null, which counts as equal.
  if (Gone() || !(currentActiveTab_.PageController == next.PageController)) co_return;
  if (surroundings_.Listener) surroundings_.Listener->OnActiveTabChanged(currentActiveTab_);
  ActiveTabChanged(previous);
}

Task<> BaseTabBarController::ForceUnselectTab() {
  if (!currentActiveTab_.PageController) return Ready();
  Announce(nullptr);
  return SwitchTo({});
}

void PlainTabBar::Started() {
  Setup({});
  ShowAndEnableTabs();
  // Comes after Setup, which must have initialized the items before one is clicked.
  if (!ItemControllers.empty()) ItemControllers.front()->ForceClick().Detach();
}

}
