#pragma once
#include "mirel/Mirel.h"
#include "pelto/design/DsText.h"
#include "pelto/ui/ProgressBar.h"
#include "platform/motion/Motion.h"

namespace Mirel::Launch {

// How far the start is, in percent.
class ProgressBarView : public Component {
public:
  void SetProgress(int percent);

  Ref<ProgressBar> Bar;
  Ref<DsText> Text;

private:
  Motion Tween;
};

}
