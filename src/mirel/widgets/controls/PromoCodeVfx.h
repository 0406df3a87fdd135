#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Platform {
class CanvasGroup;
}
namespace Pelto {
class DsImageSolid;
}

namespace Mirel {

// Shows a result at a field for four seconds. If a new one replaces it, its callback isn't called.
class PromoCodeVfx : public Component {
public:
  static PromoCodeVfx& Add(TextField&, TextController& message);

  void ValidFeedback(const Words&, std::function<void()> onEnd = {});
  void InvalidFeedback(const Words&);

private:
  void Play(const Words&, std::string_view color, std::function<void()> onEnd);
  Motion Fade(float from, float to);

  Ref<DsImageSolid> border_;
  Ref<TextController> message_;
  std::vector<Ref<CanvasGroup>> faded_;
  Motion tween_;
};

}
