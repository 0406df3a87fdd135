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

// Shows the result of what was typed into a field: for two seconds its border has a colour and it shows a message. A
// new result replaces the present one, whose callback isn't called then.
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
