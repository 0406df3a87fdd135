#pragma once
#include "mirel/widgets/scene/SceneFadeVfx.h"
#include "pelto/ui/Template.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Launch {

class LocalizableLogo : public Component {
public:
  void Init();  // must be called after the language is known

  Ref<TextController> Line;
  Ref<SceneFadeVfx> Vfx;
};

// The logo has the same position on all screens.
extern const Template<LocalizableLogo> LogoTemplate;

}
