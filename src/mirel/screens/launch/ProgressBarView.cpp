/*
 * Writes a percentage at once and lets the bar glide to it, so 40 becomes a value of 0.4.
 */
#include "mirel/screens/launch/ProgressBarView.h"

#include "mirel/services/locale/NumberWords.h"
#include "platform/motion/Animate.h"

namespace Mirel::Launch {

void ProgressBarView::SetProgress(int percent) {
  Text->SetText(PercentWords(percent));
  // Otherwise an older animation could still pull the bar to its old target.
  tween_.Kill();
  tween_ = Animate(Bar).Change(&ProgressBar::Value, &ProgressBar::SetValue, float(percent) / 100, 0.3f);
}

}
