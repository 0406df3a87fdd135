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

// The verdict on what was typed into a field: for two seconds its border takes a colour, and a message is seen in it.
// A new verdict replaces the one that is shown, whose callback then doesn't run.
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
