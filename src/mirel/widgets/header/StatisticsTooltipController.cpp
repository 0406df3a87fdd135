/*
 * Fades a tooltip in, fills its bar and hides it again. Show starts two motions: fade_ for the
 * looks and timeout_, which ends in Hide. A press or a key can call Hide earlier, so Hide stops
 * the timeout first.
 */
#include "mirel/widgets/header/StatisticsTooltipController.h"

#include "mirel/services/locale/NumberWords.h"
#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/ProgressBar.h"
#include "platform/input/KeyboardShortcuts.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel {

void StatisticsTooltipController::Created() {
  Parts.ClickArea->OnClick.Subscribe(*this, [this] { Hide(hideCallback_); });
  Parts.Keys->OnKey.Subscribe(*this, [this](const KeyPress&) { Hide(hideCallback_); });
}

void StatisticsTooltipController::Show(double winRate, Action hideCallback) {
  // A fade-out that is still running must end first, because its last step would switch off the
  // tooltip that is about to appear.
  fade_.Complete();
  hideCallback_ = std::move(hideCallback);
  // A rate of 62.9 gives the text 62, as the conversion cuts off the fraction, while the bar goes
  // to 0.629.
  Parts.Text->SetText(Filled(TextKey::daily_statistics, PercentWords(int(winRate))));
  Parts.All->Owner().SetActive(true);
  Parts.All->BlocksPointer = true;
  Parts.Bar->SetValue(0);

  auto fill = Animate(Parts.Bar).Change(&ProgressBar::Value, &ProgressBar::SetValue, float(winRate / 100), 0.75f);
  fade_ = Sequence(*this)
              .Insert(0, Animate(Parts.All).Alpha(1, 0.3f))
              .Insert(0.05, Animate(Parts.BarGroup).Alpha(1, 0.25f))
              .Insert(0.2, fill)
              .After(0.2f);
  timeout_.Kill();
  timeout_ = Sequence(*this).Wait(3).Call([this] { Hide(hideCallback_); });
}

void StatisticsTooltipController::Hide(Action callback) {
  timeout_.Kill();
  fade_.Complete();
  // Presses reach the screen below at once, not after the fade.
  Parts.All->BlocksPointer = false;
  auto finish = [this, callback = std::move(callback)] {
    Parts.All->Owner().SetActive(false);
    if (callback) callback();
  };
  fade_ = Sequence(*this)
              .Append(Animate(Parts.All).Alpha(0, 0.2f))
              .Join(Animate(Parts.BarGroup).Alpha(0, 0.1f))
              .OnComplete(finish);
}

}
