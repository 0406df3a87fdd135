/*
 * Declares a spinner for the icon given at construction; it stands still until StartSpin, and
 * StopSpin leaves it at its current angle.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "platform/object/Node.h"

namespace Mirel::Loading {

class LoadingIconController : public Component {
public:
  explicit LoadingIconController(Node& icon) : loadingIcon_(icon) {}

  void StartSpin() { Spin(true); }
  void StopSpin() { Spin(false); }

protected:
  void EachFrame() override;

private:
  void Spin(bool active);

  Ref<Node> loadingIcon_;
  bool isActive_ = false;
};

}
