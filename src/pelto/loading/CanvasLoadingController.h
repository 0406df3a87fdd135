#pragma once
#include "pelto/loading/BaseLoadingController.h"
#include "platform/object/Node.h"

namespace Platform {
class Label;
}

namespace Pelto {

// The overlay can show the player's id and the version, for screenshots that are sent to support.
class CanvasLoadingController : public BaseLoadingController {
public:
  void Show(std::function<void()> onShowComplete = {}) override;
  void Hide() override { Canvas->SetActive(false); }

  Ref<Node> Canvas;
  Ref<Label> PlayerIdText, VersionText;  // both are optional

protected:
  virtual std::string GetPlayerId() const { return {}; }
  virtual std::string GetVersion() const { return {}; }
};

}
