#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Mirel {

// Two wheels of light that turn behind a reward. After they were disabled, they don't turn again.
class GodRaysVfx : public Component {
public:
  static GodRaysVfx& Add(Builder&, float size, std::string_view color);

  void SetColor(std::string_view);

protected:
  void Started() override;
  void Disabled() override;

private:
  Ref<DsImage> front_, reverse_;
  Motion frontTween_, reverseTween_;
};

}
