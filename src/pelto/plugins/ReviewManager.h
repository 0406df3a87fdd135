#pragma once
#include "pelto/service/PluginManagers.h"
#include "platform/task/Task.h"

namespace Pelto {

// The store's own dialog for rating the game. Its stand-ins are "review-request" and "review-launch".
class ReviewManager : public Object, public IPluginManager {
public:
  bool Supported() const override { return true; }

  Task<> ShowDialog();  // a refusal by the store is not reported

  int DialogsShown = 0;
};

}
