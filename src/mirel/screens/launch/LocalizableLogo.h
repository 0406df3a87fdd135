#pragma once
#include "mirel/widgets/scene/SceneFadeVfx.h"
#include "pelto/ui/Template.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Launch {

// The name of the game on tiles, as if it had just been typed. Below it, a line in the player's language says what the
// game is.
class LocalizableLogo : public Component {
public:
  void Init();  // must be called after the language is known

  Ref<TextController> Line;
  Ref<SceneFadeVfx> Vfx;
};

// The logo has the same position on all screens.
extern const Template<LocalizableLogo> LogoTemplate;

}
