#pragma once
#include "pelto/Pelto.h"
#include "platform/object/Component.h"

namespace Pelto {

// What a page is told about the screen it is on.
class ITabPageContext {
public:
  virtual ~ITabPageContext() = default;
};

// A page that exists while its tab is open. The bar calls these steps one after the other and waits for each; what a
// page has to load before it can be seen belongs into OnInit.
class BaseTabPageController : public Component {
public:
  bool Active() const { return active_; }

  Task<> Init(std::shared_ptr<ITabPageContext>);
  virtual Task<> WillShow() { return Ready(); }
  Task<> Show();
  virtual Task<> WillHide() { return Ready(); }  // nobody waits for this one
  Task<> Hide();
  Task<> WillDestroy();

protected:
  virtual Task<> OnInit() { return Ready(); }
  virtual Task<> OnShow() { return Ready(); }
  virtual Task<> OnHide() { return Ready(); }
  virtual Task<> OnWillDestroy() { return Ready(); }

  std::shared_ptr<ITabPageContext> BaseContext;

private:
  bool active_ = false;
};

template <std::derived_from<ITabPageContext> T>
class TabPageController : public BaseTabPageController {
protected:
  T& Context() const { return dynamic_cast<T&>(*BaseContext); }
};

}
