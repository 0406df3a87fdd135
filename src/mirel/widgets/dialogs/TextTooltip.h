#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/tooltip/BaseTooltipController.h"
#include "pelto/ui/Template.h"

namespace Mirel::Dialogs {

// A few words in a bubble over the thing that they explain:
//
//   if (auto* tip = GetManager<TooltipManager>().Create<TextTooltip>(flame.Owner())) tip->Say("Solve one a day.");
class TextTooltip : public BaseTooltipController {
public:
  void Say(const Words&);

  Ref<Node> Bubble;

protected:
  Task<> InternalShow() override;
  Task<> InternalHide() override;
};

extern const Template<TextTooltip> TextTooltipTemplate;

}
