#pragma once
#include "mirel/widgets/scene/SceneFadeVfx.h"
#include "pelto/ui/Template.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Launch {

// The name of the game, as if it had just been typed. What the game is stands below it, in the player's language.
class LocalizableLogo : public Component {
public:
  void Init();  // as soon as the language is known

  Ref<TextController> Line;
  Ref<SceneFadeVfx> Vfx;
};

// In the same place on every screen that has it.
extern const Template<LocalizableLogo> LogoTemplate;

}
