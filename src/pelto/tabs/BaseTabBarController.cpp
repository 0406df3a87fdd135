#include "pelto/tabs/BaseTabBarController.h"

#include "platform/object/Guarded.h"

namespace Pelto {

namespace {

// A page that comes or goes with less grace than it should still comes or goes.
Task<> InAnyCase(Task<> step) {
  try {
    co_await step;
  } catch (...) { Log::Exception(std::current_exception(), "A tab page failed"); }
}

void Remove(Ref<BaseTabPageController> page) {
  if (!page) return;
  InAnyCase(page->WillDestroy()).Detach();
  page->Owner().Destroy();
}

}

void BaseTabBarController::Setup(Surroundings around) {
  Around = std::move(around);
  for (auto& item : ItemControllers)
    item->Init(*this, Around.ItemContexts ? Around.ItemContexts->GetContextForTab(*item) : nullptr);
  OnHide();
}

void BaseTabBarController::ShowAndEnableTabs() {
  if (Showing) return;
  for (auto& item : ItemControllers) item->ShowAndEnable();
  OnShow();
  Showing = true;
}

void BaseTabBarController::Show() {
  if (Showing) return;
  for (auto& item : ItemControllers) item->Show();
  OnShow();
  Showing = true;
}

void BaseTabBarController::Hide() {
  if (!std::exchange(Showing, false)) return;
  OnHide();
  for (auto& item : ItemControllers) item->Hide();
}

Task<> BaseTabBarController::OnTabClick(Ref<BaseTabBarItemController> item, bool forced) {
  TabClicked(*item, forced);
  return CanChangeActiveTab() ? ChangeTab(item) : Ready();
}

void BaseTabBarController::Announce(BaseTabBarItemController* next) {
  ActiveTabWillChange(next);
  if (Around.Listener) Around.Listener->OnActiveTabWillChange(Current);
  if (Current.PageController) InAnyCase(Current.PageController->WillHide()).Detach();
}

Task<> BaseTabBarController::ChangeTab(Ref<BaseTabBarItemController> item) {
  if (!item->TabPageControllerTemplate)
    throw std::logic_error("tabBarItem não implementa nenhum dos tipos de carregamento de tab page");
  Announce(item.Get());
  Remove(std::exchange(Loading, nullptr));

  struct Load {  // at its end the page is the open one, or goes
    BaseTabBarController& Bar;
    Ref<BaseTabPageController> Page;
    ~Load() {
      if (Page && Bar.Loading == Page) Remove(std::exchange(Bar.Loading, nullptr));
      if (!Bar.Gone()) Guarded("A tab bar could not end its loading", [this] { Bar.OnEndPageLoad(); });
    }
  } load{*this};
  OnStartPageLoad();
  auto& page = load.Page;
  page = Loading = item->TabPageControllerTemplate.Under(*TabPageParent);

  co_await page->Init(Around.PageContexts ? Around.PageContexts->GetContextForTabPage(*page) : nullptr);
  if (page) co_await page->WillShow();
  if (!page) co_return;
  Loading = nullptr;
  co_await SwitchTo({item, page});
}

Task<> BaseTabBarController::SwitchTo(ActiveTab next) {
  auto previous = std::exchange(Current, next);
  for (auto& item : ItemControllers) item->Unselect();
  if (next.BarItemController) next.BarItemController->Select();
  if (previous.PageController) co_await InAnyCase(previous.PageController->Hide());
  Remove(previous.PageController);
  if (next.PageController && Current.PageController == next.PageController)
    co_await InAnyCase(next.PageController->Show());

  if (Gone() || !(Current.PageController == next.PageController)) co_return;
  if (Around.Listener) Around.Listener->OnActiveTabChanged(Current);
  ActiveTabChanged(previous);
}

Task<> BaseTabBarController::ForceUnselectTab() {
  if (!Current.PageController) return Ready();
  Announce(nullptr);
  return SwitchTo({});
}

void PlainTabBar::Started() {
  Setup({});
  ShowAndEnableTabs();
  if (!ItemControllers.empty()) ItemControllers.front()->ForceClick().Detach();
}

}
