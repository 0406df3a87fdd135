#pragma once
#include "pelto/loading/BaseLoadingController.h"
#include "platform/object/Node.h"

namespace Platform {
class Label;
}

namespace Pelto {

// A loading overlay without any animation. It can say who plays which version, for pictures that are sent to support.
class CanvasLoadingController : public BaseLoadingController {
public:
  void Show(std::function<void()> onShowComplete = {}) override;
  void Hide() override { Canvas->SetActive(false); }

  Ref<Node> Canvas;
  Ref<Label> PlayerIdText, VersionText;  // either can be missing

protected:
  virtual std::string GetPlayerId() const { return {}; }
  virtual std::string GetVersion() const { return {}; }
};

}
