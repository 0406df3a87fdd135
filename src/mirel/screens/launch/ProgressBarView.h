/*
 * Joins a bar and its text, and keeps the running animation so that the next change can stop it.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/TextController.h"
#include "platform/motion/Motion.h"

namespace Mirel::Launch {

class ProgressBarView : public Component {
public:
  void SetProgress(int percent);

  Ref<ProgressBar> Bar;
  Ref<TextController> Text;

private:
  Motion tween_;
};

}
