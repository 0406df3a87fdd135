/*
 * Base for tooltips that remembers whether one is hidden and leaves showing and hiding to
 * overridable methods.
 */
#pragma once
#include "pelto/Pelto.h"
#include "platform/object/Component.h"

namespace Pelto {

class BaseTooltipController : public Component {
public:
  Task<> Show();
  Task<> Hide();

protected:
  virtual Task<> InternalShow() { return Ready(); }
  virtual Task<> InternalHide() { return Ready(); }

private:
  bool hidden_ = true;
};

}
