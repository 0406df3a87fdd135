/*
 * Lets LoadingManager cover the screen without knowing how, and learn through a callback when it
 * is covered.
 */
#pragma once
#include <functional>

#include "pelto/Pelto.h"
#include "platform/object/Component.h"

namespace Pelto {

class BaseLoadingController : public Component {
public:
  virtual void Show(std::function<void()> onShowComplete = {}) = 0;
  virtual void Hide() = 0;
};

}
