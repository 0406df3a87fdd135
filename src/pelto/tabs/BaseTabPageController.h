#pragma once
#include "pelto/Pelto.h"
#include "platform/object/Component.h"

namespace Pelto {

class ITabPageContext {
public:
  virtual ~ITabPageContext() = default;
};

// The bar calls these functions in this order and waits for each. OnInit loads everything that the page needs.
class BaseTabPageController : public Component {
public:
  bool Active() const { return active_; }

  Task<> Init(std::shared_ptr<ITabPageContext>);
  virtual Task<> WillShow() { return Ready(); }
  Task<> Show();
  virtual Task<> WillHide() { return Ready(); }  // the bar doesn't wait for this one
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
