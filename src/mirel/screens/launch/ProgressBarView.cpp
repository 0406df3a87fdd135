#include "mirel/screens/launch/ProgressBarView.h"

#include "platform/motion/Animate.h"

namespace Mirel::Launch {

void ProgressBarView::SetProgress(int percent) {
  Text->SetText(fmt::format("{}%", percent));
  tween_.Kill();
  tween_ = Animate(Bar).Change(&ProgressBar::Value, &ProgressBar::SetValue, float(percent) / 100, 0.3f);
}

}
