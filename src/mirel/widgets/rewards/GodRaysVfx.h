#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Mirel {

// Two wheels of light that turn against each other behind a reward. Once they were disabled they stand still.
class GodRaysVfx : public Component {
public:
  static GodRaysVfx& Add(Builder&, float size, std::string_view color);  // in the middle of the node

  void SetColor(std::string_view);

protected:
  void Started() override;
  void Disabled() override;

private:
  Ref<DsImage> front_, reverse_;
  Motion frontTween_, reverseTween_;
};

}
